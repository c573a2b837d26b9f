namespace Trailvex.Client.Map;

/// <summary>The platform on which a player starts a map. It has no encounter.</summary>
public class MapNodeItem_Platform_Spawn : MapNodeItem_Platform
{
    public new MapNode_Platform_Spawn? data { get => base.data as MapNode_Platform_Spawn; set => base.data = value; }

    public override FrameTask OnClick() => FrameTask.CompletedTask;
}
