/*
 * Checks the in-memory player inventory: how grants form instances, how uses, instance data and
 * money change, and what gear and NFT helpers read from instance data. The static items differ in
 * usage count and stackability, which decides how a grant is split. Instances returned earlier
 * serve as handles, while the inventory's own state decides what a later call does.
 */
namespace OskelShared.Tests;

public class InventoryTests
{
    private static readonly Item pulse = new() { Id = "pulse", ConsumableUsageCount = 1 };
    private static readonly Item seed = new() { Id = "seed", ConsumableUsageCount = 1, Stackable = true };
    private static readonly Item key = new() { Id = "key" };
    private static readonly Bundle bag = new() { Id = "bag" };

    private readonly InMemoryPlayerInventory inventory = new();

    /// <summary>
    /// Quantity is null for an item without a usage count, so the number of entries shows how many
    /// instances exist.
    /// </summary>
    private IEnumerable<int?> QuantitiesOf(BaseItem item) => inventory.GetItemInstances(item).Select(instance => instance.Quantity);

    /// <summary>
    /// A stackable item adds to its stack, 5 + 2 = 7. For pulse, the first grant of 3 makes one
    /// instance with three uses, but a further 2 makes two instances with one use each. Items
    /// without uses get one instance per unit, and zero or negative grants change nothing.
    /// </summary>
    public static TheoryData<BaseItem, int[], int?[]> Grants => new()
    {
        { pulse, [3], [3] },
        { pulse, [3, 2], [3, 1, 1] },
        { seed, [5, 2], [7] },
        { key, [2], [null, null] },
        { bag, [1, 1], [null, null] },
        { pulse, [0, -2], [] },
        { seed, [5, -2], [5] },
    };

    [Theory, MemberData(nameof(Grants))]
    public async Task Grants_stack_as_the_item_says(BaseItem item, int[] grants, int?[] quantities)
    {
        foreach (var quantity in grants)
            Assert.All(await inventory.GrantItem(item, null, quantity), instance => Assert.Matches("^[0-9A-F]{16}$", instance.InstanceId));
        Assert.Equal(quantities, QuantitiesOf(item));
    }

    [Fact]
    public async Task A_stack_keeps_its_id_and_data()
    {
        var first = (await inventory.GrantItem(seed, null, 5))[0];
        // Keys and values are trimmed on the way in, so " Level " is later found as Level with the
        // value 3.
        await inventory.UpdateItemInstanceData(first.InstanceId!, new() { [" Level "] = " 3 ", ["Rarity"] = "2" });
        var stack = (await inventory.GrantItem(seed, null, 2))[0];
        Assert.Equal(first, stack);
        Assert.Equal((3, 2), (stack.GetGearLevelOrOne(), stack.GetItemRarityOrZero()));

        // A null value removes its key and leaves the others alone.
        await inventory.UpdateItemInstanceData(first.InstanceId!, new() { ["Rarity"] = null });
        Assert.Equal(["Level"], inventory.GetItemInstance(first.InstanceId!)!.Data.Keys);
        await Assert.ThrowsAsync<ArgumentException>("itemInstanceId", async () => await inventory.UpdateItemInstanceData("sold", []));
    }

    /// <summary>
    /// Taking all three uses removes the instance, hence null. Asking for five of three takes
    /// nothing rather than the part that is there.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(3, null)]
    [InlineData(5, 3)]
    public async Task Uses_are_taken_when_there_are_enough(int used, int? left)
    {
        var instance = (await inventory.GrantItem(pulse, null, 3))[0];
        await inventory.ConsumeItem(instance, used);
        Assert.Equal(left, inventory.GetItemInstance(instance.InstanceId!)?.Quantity);
    }

    [Fact]
    public async Task An_outdated_instance_brings_no_uses_back()
    {
        var before = (await inventory.GrantItem(pulse, null, 3))[0];
        await inventory.ConsumeItem(before, 2);
        // The handle may still say 3, but one use is left after the first call, so taking two more
        // is refused and 1 remains.
        await inventory.ConsumeItem(before, 2);
        Assert.Equal([1], QuantitiesOf(pulse));
        await inventory.RevokeItem(before);
        // Consuming from a revoked instance must not write it back into the inventory.
        await inventory.ConsumeItem(before, 1);
        Assert.Empty(QuantitiesOf(pulse));
    }

    [Fact]
    public async Task What_has_no_uses_cannot_be_consumed()
    {
        var instance = (await inventory.GrantItem(key, null, 1))[0];
        await Assert.ThrowsAsync<ArgumentException>("itemInstance", async () => await inventory.ConsumeItem(instance, 1));
        // The quantity is checked before the item, as the key has no uses either and yet the
        // exception names quantity.
        await Assert.ThrowsAsync<ArgumentException>("quantity", async () => await inventory.ConsumeItem(instance, 0));
    }

    [Fact]
    public async Task Money_is_kept_by_code()
    {
        Assert.Equal(200, await inventory.GrantCurrency(new VirtualCurrency { Id = "1", CurrencyCode = "CN" }, 200));
        // Both currencies share a code, so they share a balance despite their different ids: 200 -
        // 250 = -50. The new balance is returned and may be negative.
        Assert.Equal(-50, await inventory.GrantCurrency(new VirtualCurrency { Id = "2", CurrencyCode = "CN" }, -250));
        Assert.Single(inventory.GetAllCurrencies());
    }

    [Fact]
    public void An_instance_keeps_its_item_on_the_wire()
    {
        // The item must be registered as content while the message is read, so that the received
        // instance refers to it again.
        using var content = new TestContent(pulse);
        var sent = new InventoryItemInstance(pulse, "A1", new Dictionary<string, string> { ["Level"] = "4" }, 2);
        var received = BaseJsonObject.FromJson<InventoryItemInstance>(sent.ToString())!;
        Assert.Equal((pulse, "A1", 2, 4), (received.Item, received.InstanceId, received.Quantity, received.GetGearLevelOrOne()));
    }

    /// <summary>
    /// Progress is the owned sparks divided by the points in the entry at index level - 1: 120 /
    /// 200 = 0.6 at level 3 and 50 / 100 = 0.5 at level 1. Level 4 has no entry, so progress is 0.
    /// </summary>
    [Theory]
    [InlineData(3, 120, 0.6f)]
    [InlineData(1, 50, 0.5f)]
    [InlineData(4, 120, 0)]
    public async Task Sparks_bring_gear_to_its_next_level(int level, int sparks, float progress)
    {
        var gear = new Gear { Id = "cleats", SparksItem = seed, GearLevels = [new() { ExperiencePoints = 100 }, new(), new() { ExperiencePoints = 200 }] };
        await inventory.GrantItem(seed, null, sparks);
        var instance = new InventoryItemInstance(gear, "A1", new Dictionary<string, string> { ["Level"] = level.ToString() }, null);
        // Experience isn't stored on the gear instance; it is the quantity of its sparks item in
        // the inventory.
        Assert.Equal(sparks, instance.GetGearExpOrZero(inventory));
        Assert.Equal(progress, instance.GetGearLevelUpProgress(inventory));
    }

    [Fact]
    public void An_nfts_attributes_are_data_of_its_instance()
    {
        var details = new GearNftDetails { Exported = true, ImageUrl = "kite.png", Audio = ulong.MaxValue, Skill2Cooldown = 7 };
        var data = details.ToDictionary();
        // Title was left unset, so it gets no key instead of an empty entry.
        Assert.DoesNotContain("Title", data.Keys);
        Assert.Equivalent(details, GearNftDetails.FromDictionary(data));

        // The data counts as NFT details only once the Nft entry says true, in any letter case. An
        // attribute that can't be parsed, such as "loud", then reads as 0 without an exception.
        Assert.Null(data.GetGearNftDetails());
        data["Nft"] = "TRUE";
        data["Audio"] = "loud";
        Assert.Equal(0ul, data.GetGearNftDetails()!.Audio);
    }
}
