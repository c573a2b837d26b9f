/*
 * Binds the story panel to the shared controller base without adding behaviour.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public class TapStoryPanelPVC : KelvadiPVCBehaviour<TapStoryPanelPV>;
