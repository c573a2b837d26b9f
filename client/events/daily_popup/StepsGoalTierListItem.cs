/*
 * Lays out one tier as a toggle card and fills in its numbers. The panel's layout first sets the
 * index and both variable references, and the panel calls UpdateDetailsAsync each time it opens.
 * Switching the toggle fades the ring and the check mark, while the spark picture is set by the
 * panel because it depends on the chosen gear.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>One tier in the steps goal panel: its steps and its sparks.</summary>
public class StepsGoalTierListItem : Component, ILayout<StepsGoalTierListItem>
{
    /// <summary>
    /// Swapped for the number in both templates: 6000 gives "6000 steps", while the reward's
    /// template shows the number alone.
    /// </summary>
    private const string Placeholder = "{value}";

    /// <summary>The tier's zero-based index.</summary>
    internal int index;

    internal Image expIcon = null!;
    internal Toggle toggle = null!;
    internal Label stepsLabel = null!;
    internal string stepsLabelTextTemplate = $"{Placeholder} steps";
    internal Label rewardQuantityLabel = null!;
    internal string rewardQuantityTextTemplate = Placeholder;
    internal CanvasGroup selectedGroup = null!;
    internal GameEventVariableDefinitionAssetReference requiredStepsVariable = null!;
    internal GameEventVariableDefinitionAssetReference rewardQuantityVariable = null!;

    public static Element Layout(StepsGoalTierListItem v)
    {
        var check = Ui.Layer(Parts.Icon("check", Palette.Ink).Place(Align.Center)).Back(new(Palette.Sun, 20));
        var selected = Ui.Layer(Ui.Shape(new(Color.Clear, 22, Palette.Sun, 5)).Fill(), Mark(check)).Fill().With(out v.selectedGroup);
        // OnToggle runs only on a change, so a tier that was never switched on has to start out
        // unselected.
        v.selectedGroup.Alpha = 0;
        var texts = Ui.Row(
            Ui.Text("", Look.Heading).As(out v.stepsLabel).Flex(),
            Ui.Image("art/tokens/spark").As(out v.expIcon).Size(44, 44),
            Ui.Text("", Look.Heading).As(out v.rewardQuantityLabel).Size(40, 0)
        ).AlignTo(Align.Left).Gap(8).Fill(76, 0, 16, 0);
        return Ui.Layer(Mark(Ui.Shape(new(Palette.Sand, 20))), texts, selected).Back(Look.Card).Size(0, 84).To<Toggle>().As(out v.toggle)
            .Set(toggle => toggle.OnValueChanged.Bind(v.OnToggle))
            .With<Element, PlaySFXOnToggle>(sound => sound.SFX = Parts.Sound("Toggle"));

        // Shared by the empty disc and the checked one, so that the check covers the empty mark
        // exactly.
        static Element Mark(Element disc) => disc.Size(40, 40).Place(Align.Left, 20);
    }

    /// <summary>Shows the values that the day's event holds, else the variables' starting values.</summary>
    public async FrameTask UpdateDetailsAsync()
    {
        // The three loads run side by side, and the token ends the wait before the labels of a
        // destroyed row are touched.
        var (stepsEvent, steps, reward) = await FrameTask.WhenAll(
            EventsController.Instance.GetDailyStepsEventAsync(false), requiredStepsVariable.LoadCached(), rewardQuantityVariable.LoadCached())
            .WithToken(DestroyToken);
        stepsLabel.Text = stepsLabelTextTemplate.Replace(Placeholder, $"{GetValue(steps)}");
        rewardQuantityLabel.Text = rewardQuantityTextTemplate.Replace(Placeholder, $"{GetValue(reward)}");

        // Falls back to the starting value both without an event and when the event has no value
        // for the variable. The starting value must be set and numeric, or the conversion throws.
        int GetValue(GameEventVariableDefinition variable)
        {
            var starting = new IntValue(((INumericValue)variable.StartingValue!).AsInt());
            return (stepsEvent?.VariablesData.GetOrDefaultValue(variable.Id, starting) ?? starting).Value;
        }
    }

    public void OnToggle(bool on) => selectedGroup.Fade(on);
}
