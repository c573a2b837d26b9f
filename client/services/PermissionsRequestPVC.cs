using Trailvex.Client.UI;

namespace Trailvex.Client.Services;

/// <summary>Asks for the permissions that notifications and steps need.</summary>
public class PermissionsRequestPVC : KelvadiPVCBehaviour<PanelView>
{
    /// <summary>The player is done here.</summary>
    public bool complete;
}
