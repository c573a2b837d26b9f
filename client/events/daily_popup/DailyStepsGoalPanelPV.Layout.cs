/*
 * Builds the two pages of the steps goal panel and connects them to the view. Both pages lie in
 * one layer, each under its own canvas group, and the view shows one by fading and enabling these
 * groups. The lock-in button runs the custom action set up here, which asks the view for the tier
 * and the gear and reports back to its success or error handler.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

[Template("ui/StepsGoal")]
public partial class DailyStepsGoalPanelPV : ILayout<DailyStepsGoalPanelPV>
{
    /// <summary>
    /// Each tier needs its own pair of variables, numbered from 1 up to this count.
    /// </summary>
    private const int Tiers = 3;
    private const int GearColumns = 3;

    public static Element Layout(DailyStepsGoalPanelPV v)
    {
        (v.panelType, v.provider) = (new(DailyPopupPanels.StepsGoal), new(StackName.Main.ProviderId));
        return Parts.Popup(
            Ui.Layer(GoalPage(v), GearPage(v).Fill(-16, 0, -16, 0)),
            Parts.TextButton("Back", v.OnBack).OnBackKey()
        ).With<Element, GameEventExecuteCustomAction>(action =>
        {
            v.lockInAction = action;
            (action.TargetGameEvent, action.ActionId) = (new("events/Steps"), "LockInGoal");
            // The providers read the view when they are called, not during layout, when no gear is
            // chosen yet.
            action.ParameterInputs =
            [
                new CustomActionParameterInput<IntValue> { ParameterName = "Tier", Provider = () => v.CurrentIndexValue },
                new CustomActionParameterInput<GearValue> { ParameterName = "Gear", Provider = () => v.CurrentSelectedGearValue },
            ];
            action.OnCustomActionSuccessfullyExecutedAsync = [v.AfterSuccessfullyLockingItInAsync];
            action.OnErrorExecutingCustomActionAsync = [v.AfterErrorLockingItInAsync];
        });
    }

    private static Element GoalPage(DailyStepsGoalPanelPV v)
    {
        // The array fixes the rows: enumerating the bare query a second time would make new ones,
        // and the view would hold rows that are not on the page.
        var rows = Enumerable.Range(0, Tiers).Select(_ => Ui.Make<StepsGoalTierListItem>()).ToArray();
        var tiers = Ui.Column(rows).Gap(16).With(out ToggleGroup group);
        v.stepsGoalTierListItems = [.. rows.Select(row => row.Component)];
        // Indexes start at 0 and variable names at 1, so the row with index 0 reads StepsTier1 and
        // StepsSparks1.
        foreach (var (index, item) in v.stepsGoalTierListItems.Index())
        {
            (item.index, item.toggle.Group) = (index, group);
            (item.requiredStepsVariable, item.rewardQuantityVariable) = (new($"variables/StepsTier{index + 1}"), new($"variables/StepsSparks{index + 1}"));
            // The event also comes from the row that is being switched off, which is why
            // OnSelectStepGoal checks IsOn.
            item.toggle.OnValueChanged.Bind(_ => v.OnSelectStepGoal(item));
        }

        return Ui.Column(
            Ui.Text("Your daily goal", Look.Title),
            Ui.Text("Walk further, and more sparks fly.", Look.Note),
            tiers,
            Ui.Space(0.1f),
            Ui.Row(
                Ui.Image().As(out v.currentGearIcon).Back(Look.Well).Size(76, 76),
                Ui.Text("The sparks go to this gear.", Look.Note).Flex(),
                Parts.Button("Change", v.OnChangeGearButton)
            ).AlignTo(Align.Left).Gap(14),
            Ui.Space(0.1f),
            Parts.MainButton("Lock it in", v.OnLockIn, "lock")
        ).Gap(12).With(out v.homeGroup);
    }

    private static Element GearPage(DailyStepsGoalPanelPV v)
    {
        var cards = Ui.Grid(GearColumns, new(0, InventoryListItem.Height)).Gap(18).Padding(16, 22).With(out v.ItemList);
        v.ItemList.FillWith<InventoryListItem>(cards);
        return Ui.Column(Ui.Row(Ui.Text("Sparks for which gear?", Look.Title)).Padding(16, 0), Ui.Scroll(out _, cards).Flex()).Gap(8).With(out v.pickGearGroup);
    }
}
