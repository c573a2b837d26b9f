namespace Trailvex.Client;

public partial class ActiveRunBattlePV : PanelView;
