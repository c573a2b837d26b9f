/*
 * Names a template by its PanelViewBase; LoadCached throws if that is missing.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

public class PanelViewBaseComponentReference(string guid) : ComponentReference<PanelViewBase>(guid);
