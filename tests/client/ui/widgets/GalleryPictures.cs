/*
 * Opens gallery pages in a test game and compares what is on screen with pictures kept by name.
 * Both theories go through Open, which resets the current panel, shows the page and steps the host
 * before anything is compared. The page cases come from the Gallery's own list of names, so a page
 * added there is tested without a change here.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>Reference pictures of the gallery's pages.</summary>
public sealed class GalleryPictures : IDisposable
{
    private readonly TestGame game = new(Assets.Get<PlayerInputValidationController>("controllers/PlayerInputValidationController"));

    public static TheoryData<string> Pages => [.. Gallery.PageNames];

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Pages))]
    public void Page(string name)
    {
        Open(name);
        game.Host.ExpectPicture($"gallery/{name.ToLowerInvariant()}");
    }

    [Theory]
    [InlineData("Three buttons", "popup-question")]
    [InlineData("Calibration", "popup-calibration")]
    [InlineData("Steps mode", "popup-steps")]
    [InlineData("Pulses", "popup-pulses")]
    [InlineData("Message", "toast-message")]
    [InlineData("Error", "toast-error")]
    [InlineData("Daily task", "toast-task")]
    [InlineData("Notification", "toast-notification")]
    [InlineData("Steps permission", "toast-steps")]
    public void Popups_and_toasts(string button, string picture)
    {
        Open("Popups");
        game.Host.Click(button);
        // 24 steps of 0.05 let 1.2 seconds pass between the click and the picture.
        game.Host.Step(0.05f, 24);
        game.Host.ExpectPicture($"gallery/{picture}");
    }

    private void Open(string page)
    {
        // The store is static, so a panel name left by an earlier test could otherwise reach the
        // page.
        DataStore.Set(DataPaths.CurrentPanel, "Home");
        game.Host.Show<Gallery>().Open(page);
        game.Host.Step(0.25f, 4);
    }
}
