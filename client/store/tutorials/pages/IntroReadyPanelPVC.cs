/*
 * Ties IntroReadyPanelPV to the shared controller base and adds nothing to it.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public class IntroReadyPanelPVC : KelvadiPVCBehaviour<IntroReadyPanelPV>;
