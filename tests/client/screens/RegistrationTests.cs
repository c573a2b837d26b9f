/*
 * Tests the form that links a guest account to an e-mail address and a password. Open pushes the
 * modal and returns its pending answer, Fill writes the four fields, and the fake backend accepts
 * or refuses the request. The answer is a pair: whether the modal was pushed, and whether an
 * account was linked. Running it makes sense only after the form has been closed.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class RegistrationTests : IDisposable
{
    private const string Operation = "RegisterEmailAndPassword";
    private const string Address = "ada@example.org";

    private readonly WorldStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void What_is_wrong_stands_below_its_field()
    {
        Open(isOpenedIntentionally: false);
        stage.Host.ExpectPicture("screens/registration");
        // Fields holding nothing but spaces count as untouched and get no message.
        Fill("   ", "   ", "   ", "   ");
        Assert.DoesNotContain("Enter", stage.Host.Texts());
        // Each field is wrong in its own way: a name of two letters, an address without an @, a
        // repetition that differs from it, and a password that is too short.
        Fill("Bo", " ada", "ada@example.com", "short");
        stage.Host.ExpectPicture("screens/registration-errors");
    }

    [Fact]
    public void The_account_is_linked_with_what_a_login_would_send()
    {
        var answer = Open(isOpenedIntentionally: true);
        Assert.DoesNotContain("Go on as a guest", stage.Host.Texts());
        // The spaces around the address and the password must be gone in the request. A password
        // stored with them would not match one that the login sends trimmed.
        Fill("Ada", $" {Address} ", Address, " Keep moving 1 ");
        stage.Backend.Answer(Operation, new RegisterEmailAndPasswordResponse());
        stage.Press("Link account");
        stage.Host.ExpectPicture("screens/registration-done");
        var sent = stage.Backend.RequestOf<RegisterEmailAndPasswordRequest>(Operation);
        Assert.Equal((Address, "Keep moving 1"), (sent.EmailAddress, sent.Password));

        stage.Press("Got it");
        Assert.Equal((true, true), stage.Host.Run(answer.AsFrameTask()));
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public void The_tab_key_leads_from_field_to_field()
    {
        Open(isOpenedIntentionally: true);
        stage.Host.Click("How others see you");
        // Three tabs lead from the name over the address and its repetition to the password.
        for (var i = 0; i < 3; i++)
            stage.Host.Key(KeyCode.Tab);
        Assert.Same(SceneObject.FindAny<UserRegistrationPV>()!.InputPassword.Field.SceneObject, EventSystem.Current!.Selected);
    }

    /// <summary>
    /// InvalidParams doesn't name a field by its code, so the message decides: one about the email
    /// or the password goes to that field, and the general one is shown as a problem with the name.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.InvalidParams, "Invalid Input Parameters", "This name can't be used. Try another one.")]
    [InlineData(PlayFabErrorCode.InvalidParams, "Email address is odd", "That isn't an e-mail address yet.")]
    [InlineData(PlayFabErrorCode.InvalidParams, "Password is odd", "This password can't be used. Try another one.")]
    [InlineData(PlayFabErrorCode.EmailAddressNotAvailable, "", "This address already has an account. Log in with it instead.")]
    [InlineData(PlayFabErrorCode.NameNotAvailable, "", "Another Pathrover has this name. Try another one.")]
    [InlineData(PlayFabErrorCode.ProfaneDisplayName, "", "This name can't be used. Try another one.")]
    public void A_refusal_is_shown_where_it_belongs(PlayFabErrorCode code, string message, string shown)
    {
        Open(isOpenedIntentionally: true);
        Fill("Beth", Address, Address, "Keep moving 1");
        stage.Backend.Refuse(Operation, code, message);
        stage.Press("Link account");
        Assert.Contains(shown, stage.Host.Texts());
        // Sending the same input again would only be refused again, so the button stays off until
        // the input changes.
        Assert.False(CanLink);

        // All the fields get new values, because the row decides which of them was refused.
        Fill("Bettina", "bettina@example.org", "bettina@example.org", "Keep moving 2");
        Assert.DoesNotContain(shown, stage.Host.Texts());
        Assert.True(CanLink);
    }

    [Fact]
    public void After_a_refusal_that_no_field_is_to_blame_for_the_player_may_just_try_again()
    {
        // Only a form that the player didn't ask for offers to go on as a guest, which the end of
        // this test needs.
        var answer = Open(isOpenedIntentionally: false);
        Fill("Beth", Address, Address, "Keep moving 1");
        stage.Backend.Refuse(Operation, PlayFabErrorCode.EconomyServiceUnavailable);
        stage.Press("Secure it now");
        stage.Host.ExpectPicture("screens/registration-failed");
        stage.Press("Ok");
        Assert.False(CanLink);
        // No field has to change here: the button comes back by itself within 6 * 0.5 = 3 seconds.
        stage.Host.Step(0.5f, 6);
        Assert.True(CanLink);

        stage.Press("Go on as a guest");
        Assert.Equal((true, false), stage.Host.Run(answer.AsFrameTask()));
        Assert.Equal("", stage.Sight());
    }

    private static bool CanLink => SceneObject.FindAny<UserRegistrationPV>()!.EnabledLinkAccountButton.SceneObject.ActiveSelf;

    private Task<(bool, bool)> Open(bool isOpenedIntentionally)
    {
        var answer = PVCHelper.Instance.MainPVCActionThenPushModal<UserRegistrationPVC, UserRegistrationPV, bool>(
            new PanelTypeAssetReference("panels/UserRegistration"), screen => screen.SetupDetails(isOpenedIntentionally));
        stage.Settle();
        return answer;
    }

    /// <summary>
    /// Looks the view up anew and settles afterwards, so that the messages and the button reflect
    /// the new texts when the caller checks them.
    /// </summary>
    private void Fill(string name, string address, string again, string password)
    {
        var view = SceneObject.FindAny<UserRegistrationPV>()!;
        view.InputDisplayName.SetText(name);
        view.InputEmail.SetText(address);
        view.InputEmailAgain.SetText(again);
        view.InputPassword.SetText(password);
        stage.Settle();
    }
}
