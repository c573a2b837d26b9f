namespace Trailvex.Client.Host;

/// <summary>The phases of the start-up, in their order.</summary>
public enum BootstrappingOperationPhase
{
    Login = 0,
    PostLogin = 1,
    GameData = 2,
    Initalizers = 3,
    Sound = 4,
    Regular = 5,
    SceneLoad = 6,
    ScenePreperation = 7,
    SceneSwitch = 8,
    Last = 99999,
}
