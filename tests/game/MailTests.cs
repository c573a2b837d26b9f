/*
 * Links a mail address, follows the confirmation mail through the simulated phone and checks that
 * the prompt gives way to the usual home screen. A plain HttpClient plays the browser, so
 * confirming and reading pages are real requests to the service. The second test uses it to check
 * the pages that the game links to.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

public sealed class MailTests : IDisposable
{
    private const string Prompt = "Is this your address?";

    private readonly PlayedGame game = PlayedGame.AtHome();
    private readonly HttpClient browser = new();

    public void Dispose()
    {
        browser.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_mail_is_read_on_the_phone_and_confirming_ends_the_prompt()
    {
        game.Host.Run(AuthenticationManagementController.Instance.LinkEmailAddressAndPasswordToAccount("ada@example.com", "Long enough 1", null));
        Assert.Single(game.Served.Mails());
        // Turned on after the first mail was sent, so the notification below belongs to the one
        // that is sent again.
        game.Served.ShowsMail = true;
        game.Skip(TimeSpan.FromMinutes(2));
        game.StartAgain(until: Prompt);

        game.Press("Send it again");
        Assert.Contains("Look in your inbox", game.Host.Texts());
        game.WaitFor("New e-mail");
        game.Press("New e-mail", until: "Confirm your address");
        game.Press("Open link");
        // Single also checks that the phone opened exactly one link; posting to it is what
        // confirms the address.
        Browse(HttpMethod.Post, new(Assert.Single(game.Host.Opened)));
        game.Press("Copy link");
        game.Press("Back to the game");
        game.Press("Not now", until: "Find run"); // the cross-promotion prompt

        game.Press("Find run", until: "Tutorials");
        game.Host.Key(KeyCode.Escape);
        game.Play(3);
        Assert.Equal("Home", PlayedGame.Panel);
    }

    [Theory]
    [InlineData(ServicePages.Terms, "Terms of service")]
    [InlineData(ServicePages.Privacy, "What is stored")]
    [InlineData(ServicePages.Credits, "SIL Open Font License")]
    public void The_service_has_the_pages_that_the_game_links_to(string link, string words) =>
        Assert.Contains(words, Browse(HttpMethod.Get, new(game.Served.Service.Address, link)));

    private string Browse(HttpMethod method, Uri address)
    {
        using var request = new HttpRequestMessage(method, address);
        // An error status throws here, so a missing page fails as such and not as a text that
        // doesn't match.
        using var page = new StreamReader(browser.Send(request).EnsureSuccessStatusCode().Content.ReadAsStream());
        return page.ReadToEnd();
    }
}
