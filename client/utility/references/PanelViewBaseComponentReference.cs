namespace Trailvex.Client;

public class PanelViewBaseComponentReference(string guid) : ComponentReference<PanelViewBase>(guid);
