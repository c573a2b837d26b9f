/*
 * Lays out labels, a flag text and two menu panels, each driven by a binding on a path from
 * DemoPaths. The bindings subscribe in their Start, and DemoModel, on an empty layer at the end,
 * writes the paths. From then on each write reaches the bindings through the global store.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Datastore;

/// <summary>A sample of the data store's bindings, for whoever builds a screen with them.</summary>
public static class DemoScene
{
    public const string Name = "DataStoreDemo";

    /// <summary>
    /// SetChildActiveVB subscribes without asking for the current value, so a menu name written
    /// before it would be missed and both panels would stay as they are until the next write. For
    /// "Sage" the first label shows Sage, then SAGE in bold.
    /// </summary>
    [Scene(Name)]
    public static Element Layout() => Ui.Layer(
        Ui.Shape(Look.Sheet).Fill(),
        Ui.Column(
            Ui.Text("Data store", Look.Title),
            Ui.Text("", Look.Body)
                .With((RichTextLabelVB binding) => (binding.Path, binding.TextTemplate) = (DemoPaths.Test, "{value}, <b>{valueUppercase}</b>")),
            Ui.Text("", Look.Body).With((RichTextLabelVB binding) => (binding.Path, binding.TextTemplate) = (DemoPaths.Test1, "A whole number: {value}")),
            Ui.Text("", Look.Body).With((RichTextLabelVB binding) => (binding.Path, binding.TextTemplate) = (DemoPaths.Test2, "Another number: {value}")),
            Ui.Text("The flag is set", Look.Strong)
                .With((IsActivePathBooleanComparisonVB binding) =>
                    (binding.Path, binding.Value) = (DemoPaths.TestBool, IsActivePathBooleanComparisonVB.ComparisonValue.IsTrue)),
            Ui.Layer(
                Ui.Text("First menu", Look.Strong).Name("Menu1").Padding(24, 16).Back(Look.Main),
                Ui.Text("Second menu", Look.Strong).Name("Menu2").Padding(24, 16).Back(Look.Quiet)
            ).With((SetChildActiveVB binding) => binding.path = DemoPaths.Menu)
        ).Gap(16).Size(460, 0).Place(Align.Center),
        // Some bindings wait for the next value, so the model starts after them.
        Ui.Layer().Name(nameof(DemoModel)).With(out DemoModel _)
    ).Fill();
}
