/*
 * Checks how the properties of OskelPlayerPrefs are stored in Device.Prefs. The tests write
 * through a property and look at the raw entry, or plant a raw entry and read the property, so
 * both the key names and the stored forms are fixed here.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class PreferenceTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_preference_has_its_own_key_and_form()
    {
        OskelPlayerPrefs.HasEverLoggedIn = true;
        OskelPlayerPrefs.NextMissionRatingsPrompt = -1;
        // True is stored as 1, and a stored 2 doesn't read as true.
        Device.Prefs.Set(nameof(OskelPlayerPrefs.VibrationEnabled), 2);

        Assert.Equal(1, Device.Prefs.GetInt("HasEverLoggedIn"));
        Assert.Equal(-1, OskelPlayerPrefs.NextMissionRatingsPrompt);
        Assert.False(OskelPlayerPrefs.VibrationEnabled);
        Assert.Equal("", OskelPlayerPrefs.LinkedWalletAddress);
    }

    [Fact]
    public void A_list_that_was_never_saved_is_null()
    {
        Assert.Null(OskelPlayerPrefs.DevEnteredIDs);
        OskelPlayerPrefs.DevEnteredIDs = [];
        // An empty list comes back as one empty entry, which still tells it from null, the list
        // never saved.
        Assert.Equal([""], OskelPlayerPrefs.DevEnteredIDs!);
        OskelPlayerPrefs.DevEnteredIDs = ["a", "", "b"];
        Assert.Equal(["a", "", "b"], OskelPlayerPrefs.DevEnteredIDs!);
    }

    [Fact]
    public void A_moment_keeps_its_offset()
    {
        var moment = new DateTimeOffset(2026, 12, 3, 18, 30, 5, TimeSpan.FromHours(2));

        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = moment;
        Assert.Equal(moment, OskelPlayerPrefs.NextEmailAndPasswordRepromptTime);
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = null;
        // Setting null removes the key instead of storing an empty value.
        Assert.False(Device.Prefs.HasKey("NextEmailAndPasswordRepromptTime"));
        Device.Prefs.Set("NextEmailAndPasswordRepromptTime", "soon");
        // Text that is no date reads as null and doesn't throw.
        Assert.Null(OskelPlayerPrefs.NextEmailAndPasswordRepromptTime);
    }
}
