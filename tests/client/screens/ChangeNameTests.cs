/*
 * Checks the modal in which a player changes the display name, from the rules while typing to
 * refusals by the service. The constructor opens the modal and keeps its task in answer; a test
 * types with Enter, presses a button and runs that task to its end. The result is true after a
 * change and false when the old name is kept.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class ChangeNameTests : IDisposable
{
    private readonly WorldStage stage = new();
    private FrameTask<bool> answer;

    public ChangeNameTests()
    {
        // Gives back the name from the request, so CurrentDisplayName shows what was really sent.
        // Tests of refusals replace this answer.
        stage.Backend.Answer<UpdateUserTitleDisplayNameRequest>(
            "UpdateUserTitleDisplayName",
            request => new UpdateUserTitleDisplayNameResult { DisplayName = request.DisplayName });
        answer = ChangeNameHelper.OpenChangeNameModal(new("panels/ChangeName"));
        stage.Settle();
    }

    private int Calls => stage.Backend.CountOf("UpdateUserTitleDisplayName");

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_name_is_judged_as_it_is_typed_and_then_changed()
    {
        Enter("Al");
        Assert.Contains("A name has 3 to 25 characters.", stage.Host.Texts());
        // One character over the limit of 25, and in a wide letter, which makes the picture show
        // the longest line.
        Enter(new('W', 26));
        stage.Host.ExpectPicture("screens/change-name");
        // The host throws when the button can't be clicked, which proves that a bad name can't be
        // sent.
        Assert.Throws<TestHostException>(() => stage.Host.Click("Set name"));

        Enter("Alma");
        Assert.DoesNotContain("A name has", stage.Host.Texts());
        stage.Host.Click("Set name");
        Assert.True(stage.Host.Run(answer));
        Assert.Equal("Alma", PlayerController.Instance.CurrentDisplayName);
        stage.Settle();
        Assert.Equal("", stage.Sight());
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_name_with_accents_is_sent_with_Enter()
    {
        // The field has the focus from the start, so a player can type at once and send with the
        // Enter key.
        Assert.True(SceneObject.FindAny<TextInput>()!.IsFocused);
        stage.Host.Type("3 to 25 characters", "Zoë Müller");
        stage.Host.Key(KeyCode.Enter);
        Assert.True(stage.Host.Run(answer));
        Assert.Equal("Zoë Müller", PlayerController.Instance.CurrentDisplayName);
    }

    [Theory]
    [InlineData(PlayFabErrorCode.NameNotAvailable, "Another Pathrover has this name. Try another one.")]
    [InlineData(PlayFabErrorCode.ProfaneDisplayName, "This name can't be used. Try another one.")]
    public void A_refused_name_can_be_replaced(PlayFabErrorCode code, string reason)
    {
        stage.Backend.Refuse("UpdateUserTitleDisplayName", code);
        Enter("Alma");
        stage.Press("Set name");
        Assert.Contains(reason, stage.Host.Texts());

        // From here the service accepts. The old reason must go as soon as a new name is typed,
        // before anything is sent.
        stage.Backend.Answer("UpdateUserTitleDisplayName", new UpdateUserTitleDisplayNameResult { DisplayName = "Almut" });
        Enter("Almut");
        Assert.DoesNotContain(reason, stage.Host.Texts());
        stage.Host.Click("Set name");
        Assert.True(stage.Host.Run(answer));
    }

    [Fact]
    public void Trouble_at_the_service_is_told_and_the_name_can_be_sent_again()
    {
        // Unlike a refused name, this error says nothing about the name itself, so it comes in a
        // dialog with "Ok" and not beside the field.
        stage.Backend.Refuse("UpdateUserTitleDisplayName", PlayFabErrorCode.InvalidParams);
        Enter("Alma");
        stage.Press("Set name");
        Assert.Contains("There was an error changing your display name. Please try again later.", stage.Host.Texts());
        stage.Host.Click("Ok");
        stage.Host.Step(0.1f, 40);
        Assert.Equal("ChangeName", stage.Sight());
        // Even four seconds after the dialog the button stays hidden; typing, even the same name,
        // brings it back. The count of 2 shows that the second request went out.
        Assert.False(SceneObject.FindAny<ChangeNamePV>()!.EnabledSetNameButton.SceneObject.ActiveSelf);
        Enter("Alma");
        stage.Host.Click("Set name");
        Assert.Equal(2, Calls);
    }

    [Fact]
    public void Cancel_works_during_the_rest_after_an_error()
    {
        stage.Backend.Refuse("UpdateUserTitleDisplayName", PlayFabErrorCode.InvalidParams);
        Enter("Alma");
        stage.Host.Click("Set name");
        // Short steps of 0.8 seconds in all, where the test above waits for four, so that the
        // cancel comes soon after the error.
        stage.Host.Step(0.1f, 8);
        stage.Host.Click("Ok");
        stage.Host.Step(0.1f, 8);
        stage.Host.Click("Keep the old one");
        Assert.False(stage.Host.Run(answer));
    }

    [Fact]
    public void Keeping_the_old_name_sends_no_request()
    {
        stage.Host.Click("Keep the old one");
        Assert.False(stage.Host.Run(answer));
        Assert.Equal(0, Calls);
    }

    [Fact]
    public void A_name_takes_no_character_that_the_font_cannot_draw()
    {
        // The character is from Unicode's private use area. It is dropped, while the space and the
        // letters around it stay.
        Enter("Ada\uE9F3 Lark");

        Assert.Equal("Ada Lark", SceneObject.FindAll<InputFieldWithTitleAndErrorText>()[0].CurrentInput);
    }

    private void Enter(string name)
    {
        // Emptied first, so a test can enter one name after another without the earlier text.
        var field = SceneObject.FindAll<InputFieldWithTitleAndErrorText>()[0].RichTextInputFieldElement!;
        field.Text = "";
        stage.Host.Type("Layer/Input", name);
    }
}
