namespace Trailvex.Server.Tests;

public class StartTests
{
    [Fact]
    public async Task A_new_phone_brings_a_new_player_and_the_same_phone_the_same_one()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();

        var profile = await ada.Call<LookupPlayerProfileResponse>("LookupPlayerProfile", new LookupPlayerProfileRequest { IncludeAssets = true, IncludeRoleAndLoadout = true });
        Assert.Null(profile.DisplayName);
        Assert.Equal(1, profile.PlayerLevel);
        Assert.Equal("Gale Cleats", profile.Assets!.InventoryItems!.Single(item => item.InstanceId == profile.RoleAndLoadout!.GearItemInstanceId).Item!.DisplayName);
        Assert.Equal([("CN", 200), ("MD", 0)], profile.Assets.Wallet!.Select(money => (money.Currency!.CurrencyCode!, money.Quantity)));

        var again = await TestPlayer.LogIn(service, ada.Device);
        Assert.Equal(ada.Id, again.Id);
        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await ada.CodeOf("GetPlayerRoleAndLoadout"));
    }
}
