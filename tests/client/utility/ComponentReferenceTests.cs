/*
 * Loads the template ui/Lamp through component references and checks caching, copying, release and
 * the failure when the template lacks the requested component.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class ComponentReferenceTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_template_is_loaded_once_and_copied_often()
    {
        var reference = new PanelViewBaseComponentReference("ui/Lamp");
        var first = reference.LoadCached();
        // The second load is requested before the first has been run, and both must still yield
        // the same object.
        var second = reference.LoadCached();

        var template = host.Run(first);
        Assert.Same(template, host.Run(second));
        Assert.Same(template, reference.Cached);

        var copy = reference.InstantiateAsync(new SceneObject("Room").Transform);
        Assert.Equal("Room/Lamp(Clone)", host.Run(copy).SceneObject.Path);
        reference.ReleaseInstance(copy);
        // The host is stepped so that the released copy can be destroyed; the template stays
        // cached.
        host.Step();
        Assert.False(host.Run(copy).Exists());
        Assert.True(reference.IsCached);
    }

    [Fact]
    public void A_template_without_the_component_is_an_error_that_stays()
    {
        var reference = new ComponentReference<Slider>("ui/Lamp");

        Assert.Throws<InvalidOperationException>(() => host.Run(reference.LoadCached()));
        Assert.Throws<InvalidOperationException>(() => host.Run(reference.LoadCached()));
        Assert.Null(reference.Cached);
        // LoadAssetAsync answers a missing component with null, where LoadCached throws both
        // times.
        Assert.Null(host.Run(new ComponentReference<Slider>("ui/Lamp").LoadAssetAsync()));
    }

    [Template("ui/Lamp")]
    private class Lamp : PanelView, ILayout<Lamp>
    {
        public static Element Layout(Lamp _) => Ui.Layer();
    }
}
