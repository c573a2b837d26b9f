/*
 * Checks that a bug report needs a real description before the mail can be written, and that a
 * fitting text on the clipboard is filled in when the panel opens.
 */
using Trailvex.Client.Screens;

namespace Trailvex.Client.Tests;

public sealed class BugReportTests : IDisposable
{
    private const string Field = "What happened, and what did you do just before?";

    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_valid_description_opens_the_mail_app()
    {
        stage.Push("BugReport");
        // Ten spaces are long enough but blank, so they are refused. The next call finds the field
        // by these spaces, as the placeholder is gone.
        stage.Host.Type(Field, "          ");
        Assert.Contains("Tell a little more, please.", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/bug-report-short");
        stage.Host.Type("          ", "My <b>shoes</b> stood still.");
        stage.Host.ExpectPicture("screens/bug-report");

        stage.Press("Write the mail");
        Assert.Contains("Bug is submitted! You can exit this panel now.", stage.Host.Texts());
        Assert.DoesNotContain("Write the mail", stage.Host.Texts());
        Assert.NotEmpty(stage.Host.Opened);
    }

    [Theory]
    [InlineData("123456789", "")]
    [InlineData("          ", "")]
    [InlineData("1234567 90", "1234567 90")]
    public void A_valid_description_on_the_clipboard_is_prefilled(string copied, string taken)
    {
        // Nine characters are too few and ten spaces are blank; ten characters with a space among
        // them are taken.
        Device.Phone.Clipboard = copied;
        stage.Push("BugReport");
        Assert.Equal(taken, SceneObject.FindAny<BugReportPV>()!.bugReportField.Text);
    }
}
