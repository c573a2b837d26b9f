namespace Trailvex.Client.UI;

/// <summary>The panel stacks: one for the boot scene, and the world's five from the lowest layer to the highest.</summary>
public enum StackName
{
    Boot,
    Main,
    Tutorial,
    Loading,
    Toast,
    Critical,
}

public static class StackNameExtensions
{
    extension(StackName stack)
    {
        /// <summary>The asset id of the stack's <see cref="PanelStackSystem"/>.</summary>
        public string StackId => $"panels/{stack}Stack";

        /// <summary>The asset id of the stack's <see cref="PanelViewControllerProvider"/>.</summary>
        public string ProviderId => $"panels/{stack}Provider";
    }
}
