/*
 * Builds the popup that the attack modals share and fills the view's fields with its parts. A
 * derived layout calls Popup with its own title and pictures, and must itself assign
 * obstacleImage, which Setup writes to. Texts that depend on the obstacle start empty and are set
 * by Setup and the methods it calls.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

public abstract partial class AttackObstacleModalPV<Tpvc, Tpv>
{
    /// <param name="backdrop">One of art/map/backdrops.</param>
    /// <param name="pictures">What stands in front of the backdrop.</param>
    protected Element Popup(string title, string backdrop, params Element[] pictures)
    {
        var pulses = Parts.Chip("tokens/pulse", Parts.ChipText().As(out var count), Look.NightChip).Place(Align.TopLeft, 18, -18)
            .Name("Pulses").With(out pulseMeter).OpensPulseInfo();
        (pulseMeter.itemAssetRef, pulseMeter.countLabel) = (new("items/Pulse"), count);
        var attack = Parts.MainButton("", OnAttackPressed).As(out attackButton).Name("Attack");
        buttonCostLabel = MapParts.LabelOf(attack, "Pulse");
        // The button starts inactive and SetupAdButton activates it if an ad is offered. The icon
        // isn't needed here, so it is discarded.
        var ad = MapParts.AdButton(OnShowAdButton, "Pulse", out _, out var adText).Name("Ad").Inactive();
        (adButton, adText.Text) = (ad.Component, "Watch for +1<sprite=0>");
        // The starting state equals ShowAdOffer(false): the prompt is hidden and the rule is
        // shown.
        var (prompt, rule) = (Hint("An ad gives one pulse, once for each obstacle.").Inactive(), Hint("Each pulse takes one point off."));
        (adButtonPromptLabel, adButtonSuccessLabel) = (prompt.Object, rule.Object);

        // Popup assigns the popup field through its out argument, so the settings below can only
        // follow this call.
        var root = MapParts.Popup(
            MapParts.Header(backdrop, 300, [.. pictures, pulses]),
            out popup,
            Ui.Column(
                Ui.Row(Ui.Text(title, Look.Title).Flex(), Ui.Text("", Look.Title).WithSprites("Pulse").As(out healthLabel)),
                Ui.Text("", Look.Label).As(out distanceLabel)).Gap(8),
            Ui.Row().Gap(12).RewardList(Ui.Template<AttackObstacleRewardListItem>(RewardCard), out listHandler),
            Ui.Text("Nothing in it but Raiders.", Look.Note).As(out noRewardsLabel),
            Ui.Text("", Look.Body.On(Palette.Berry)).As(out errorLabel),
            attack,
            ad,
            Ui.Column(prompt, rule, Parts.TextButton("Cancel", OnCancelPressed).OnBackKey()));
        (popup.Motion.WaitsForContent, popup.KeepsScrim) = (true, false);
        // The provider is a lambda because no obstacle is known yet during layout; ObstacleId
        // would fail before Setup has stored one. The parameter takes its name from the property,
        // so renaming ObstacleId also changes the name that the action receives.
        return root.With<Element, GameEventExecuteCustomAction>(action =>
        {
            updateLastPulseElementIdInvoker = action;
            (action.TargetGameEvent, action.ActionId) = (new("events/Pulses"), "RecordBonusPulse");
            action.ParameterInputs = [new CustomActionParameterInput<StringValue> { ParameterName = nameof(ObstacleId), Provider = () => ObstacleId }];
        });
    }

    private static Element<Label> Hint(string text) => Ui.Text(text, Look.Small.At(Align.Center));

    private static Element RewardCard(AttackObstacleRewardListItem v) =>
        Ui.Row(Ui.Image().As(out v.quantityIcon).Size(40, 40), Ui.Text("", Look.Heading).As(out v.amountEarned))
            .AlignTo(Align.Center).Gap(8).Back(Look.Card).Size(100, 88).Flex();
}
