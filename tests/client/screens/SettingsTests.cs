/*
 * Tests the settings menu, which the constructor opens for each test after putting a fake share
 * service in place to catch outgoing mails. A test presses an entry and then checks where it
 * leads: to another panel, to a page outside the game, to a mail or to a request at the backend.
 */
using Trailvex.Client.Screens;

namespace Trailvex.Client.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly FakeShare share = new();

    public SettingsTests()
    {
        Device.Share = share;
        stage.Push("Settings");
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_menu_has_all_that_a_player_needs()
    {
        stage.Host.ExpectPicture("screens/settings");
        stage.Host.Click("Tutorials");
        Assert.Contains("Find your pace", stage.Host.Texts());
        Assert.DoesNotContain("Privacy", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/settings-tutorials");
        // The tutorials are a page within the same panel, so the first Back only returns to the
        // main entries and the second one closes the settings.
        stage.Host.Click("Back");
        Assert.Contains("Privacy", stage.Host.Texts());
        stage.Settle();
        stage.Press("Back");
        Assert.Equal("", stage.Sight());
    }

    [Theory]
    [InlineData("Privacy", "https://trailvex.example/privacy")]
    [InlineData("Credits", "https://trailvex.example/credits")]
    [InlineData("Delete account", "https://trailvex.example/delete-account")]
    [InlineData("Community", "https://community.trailvex.example/")]
    [InlineData("Questions and answers", "https://trailvex.example/questions")]
    public void Pages_open_outside_the_game(string entry, string address)
    {
        stage.Host.Click(entry);
        // Comparing the whole list also shows that one press opens one page.
        Assert.Equal([address], stage.Host.Opened);
    }

    [Fact]
    public void The_support_mail_has_the_account_id_but_not_the_device_id()
    {
        stage.Host.Click("Write to us");
        var (to, mail) = Assert.Single(share.Mails);
        Assert.Equal("help@trailvex.example", to);
        Assert.Contains("Account ID: ", mail.Text);
        Assert.DoesNotContain(Device.Phone.Id, mail.Text);
    }

    /// <summary>
    /// The sight lists the visible panels from the bottom up: the bug report hides the settings,
    /// while the other screens lie on top of them.
    /// </summary>
    [Theory]
    [InlineData("Sound", "Settings AudioSettings")]
    [InlineData("Report a bug", "BugReport")]
    [InlineData("Indoor mode", "Settings IndoorMode")]
    [InlineData("Pace", "Settings ChooseCalibrationMethod")]
    public void An_entry_leads_to_its_screen(string entry, string sight)
    {
        stage.Host.Show<AudioSettingsController>();
        stage.Host.Step();
        stage.Press(entry);
        Assert.Equal(sight, stage.Sight());
        Assert.Empty(stage.Errors);
    }

    /// <summary>
    /// The number of requests tells saving from declining. Set pace sends the first one, and Not
    /// now on the second visit must leave the count at 1. Both ways also close the choice of method
    /// underneath, so only the settings remain.
    /// </summary>
    [Fact]
    public void A_pace_that_is_set_by_hand_is_stored()
    {
        stage.Backend.Answer("UpdatePlayerSettings", new PlayerProfileSettingsDetail { BaselinePaceKmh = 10 });
        stage.Press("Pace");
        stage.Press("Set it by hand");
        stage.Press("Set pace");
        Assert.Equal("Settings", stage.Sight());
        Assert.Equal(1, stage.Backend.CountOf("UpdatePlayerSettings"));

        stage.Press("Pace");
        stage.Press("Set it by hand");
        stage.Press("Not now");
        Assert.Equal("Settings", stage.Sight());
        Assert.Equal(1, stage.Backend.CountOf("UpdatePlayerSettings"));
    }
}
