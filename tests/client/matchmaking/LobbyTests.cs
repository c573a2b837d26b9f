namespace Trailvex.Client.Tests;

public sealed class LobbyTests : IDisposable
{
    private readonly RunGame game = new();

    public LobbyTests()
    {
        game.OpenWorld();
        AuthenticationManagementController.Login!.InfoResultPayload = new() { PlayerProfile = new() { DisplayName = "Wren" } };
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Look()
    {
        var area = Assets.Get<MissionArea>("areas/OldWeirLoop");
        RunGame.Receive(new PartyDetail
        {
            PartyCode = "KRMTQF",
            MissionAreaId = area.Id,
            Players =
            [
                new(RunGame.PlayerId, "Wren", null, null, 1, 0, null, false, true),
                new("tobi", "Tobi", Assets.Get<Role>("roles/Defender").Id, Assets.Get<Gear>("gear/CairnShell").Id, 9, 0, null, true, false),
            ],
        });
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/Lobby")).AsFrameTask());
        Shoot("party");
        RunGame.Receive(new PartyMatchmakingStartedDetail());
        Shoot("matching");
    }

    [Fact]
    public void First()
    {
        DataStore.Set(DataPaths.specializedLobbyPath, MissionAreasListHandler.ESpecializedLobbyState.NormalFTUE);
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/Lobby")).AsFrameTask());
        Shoot("first0");
        game.Host.Step(1);
        game.Host.Step(1);
        Shoot("first");
    }

    [Fact]
    public void Teams()
    {
        game.Host.Phone.Network = Reachability.Carrier;
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/Lobby")).AsFrameTask());
        Shoot("solo");
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/PartyInvite")).AsFrameTask());
        Shoot("invite");
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/ConfirmExitLobby")).AsFrameTask());
        Shoot("exit");
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/JoinTeam")).AsFrameTask());
        Shoot("join");
        game.Host.Run(PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/TurnOffWifi")).AsFrameTask());
        Shoot("wifi");
    }

    private void Shoot(string name)
    {
        game.Host.Step(0.5f);
        game.Host.Step(0.5f);
        File.WriteAllBytes($"/tmp/m1-{name}.png", game.Host.Png());
        File.WriteAllLines("/tmp/m1-lobby.log", game.Log);
    }
}
