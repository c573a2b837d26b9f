/*
 * Takes as its view the base class of both map tutorial panels.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

public class MapTutorialPVC : KelvadiPVCBehaviour<TapTutorialPanel>;
