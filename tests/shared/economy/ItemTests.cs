/*
 * Checks how items, currencies, bundles and containers compare, validate and convert to the
 * catalog's admin models. Most tests build records in memory and call one conversion or check,
 * expecting either the converted model or an ApplicationException with an exact message. The
 * lookup test also registers content through TestContent, because records hold ids and find their
 * objects in the registered content.
 */
namespace OskelShared.Tests;

public class ItemTests
{
    private const string EmptyBundle = "A bundle needs to have at least 1 item or currency in its contents.";

    /// <summary>
    /// Shared by several tests, which compare against its code and id, so it must stay unchanged.
    /// </summary>
    private static readonly VirtualCurrency coins = new() { Id = "coins", CurrencyCode = "CN" };

    [Fact]
    public void Currencies_are_one_when_their_codes_are()
    {
        // The ids differ on purpose: equality rests on CurrencyCode alone. The hash code has to
        // agree with it, or the set below would keep two entries.
        var other = new VirtualCurrency { Id = "other", CurrencyCode = "CN" };
        Assert.True(coins == other);
        Assert.Single(new HashSet<VirtualCurrency> { coins, other });
        Assert.True(coins != new VirtualCurrency { Id = "coins", CurrencyCode = "MD" });
        Assert.False(coins == null);
    }

    /// <summary>
    /// The case "A1\n" guards against a pattern ending in $, which in .NET also matches before a
    /// final newline. A null code is refused as well, and is printed as an empty string between the
    /// quotes.
    /// </summary>
    [Theory]
    [InlineData("A1", true)]
    [InlineData("99", true)]
    [InlineData("ab", false)]
    [InlineData("A", false)]
    [InlineData("ABC", false)]
    [InlineData("A-", false)]
    [InlineData("A1\n", false)]
    [InlineData(null, false)]
    public void A_currency_code_is_two_capitals_or_digits(string? code, bool valid)
    {
        var currency = new VirtualCurrency { CurrencyCode = code, InitialDeposit = 200 };
        if (valid)
            Assert.Equal(200, currency.ToAdminModel().InitialDeposit);
        else
            Assert.StartsWith($"Currency code \"{code}\" is invalid.", Assert.Throws<ApplicationException>(currency.ToAdminModel).Message);
    }

    public static TheoryData<BaseItem, string> Unfit
    {
        get
        {
            var bundle = new Bundle { Id = "bundle" };
            // The bundle must exist before it can be put in its own contents, so Items is assigned
            // after construction; the container below is built the same way.
            bundle.Items = [bundle];
            var container = new Container { Id = "container" };
            container.Items = [container];
            // An item without an id and a currency without a quantity do not count as contents, so
            // the third entry fails as empty although both its lists are filled.
            return new()
            {
                { new Item(), "Item ID cannot be null or empty." },
                { bundle, "A bundle cannot contain itself as a bundled item." },
                { new Bundle { Id = "1", Items = [new Item()], VirtualCurrencies = [new() { Currency = coins }] }, EmptyBundle },
                { container, "A container cannot contain itself as a contained item." },
                { new Container { Id = "1", Items = [] }, "A container needs to have at least 1 item or currency in its contents." },
            };
        }
    }

    /// <summary>
    /// The call goes through BaseItem, so the conversion belonging to the actual type has to raise
    /// its own message.
    /// </summary>
    [Theory, MemberData(nameof(Unfit))]
    public void What_is_not_fit_for_the_catalog_says_why(BaseItem item, string reason) =>
        Assert.Equal(reason, Assert.Throws<ApplicationException>(item.ToAdminCatalogItem).Message);

    [Fact]
    public void The_catalog_gets_prices_uses_and_contents()
    {
        var pulse =
            new Item { Id = "pulse", ConsumableUsageCount = 2, IsBuyableWithVirtualCurrency = true, VirtualCurrency = coins, VirtualCurrencyPrice = 120 };
        var catalog = pulse.ToAdminCatalogItem();
        Assert.Equal((120u, 2u), (catalog.VirtualCurrencyPrices!["CN"], catalog.Consumable!.UsageCount));

        // The same item twice must come out as two ids: repeats express quantity here and may not
        // be merged.
        var bundle = new Bundle { Id = "bundle", Items = [pulse, pulse], VirtualCurrencies = [new() { Currency = coins, Quantity = 5 }] }
            .ToAdminCatalogItem().Bundle!;
        Assert.Equal(["pulse", "pulse"], bundle.BundledItems);
        Assert.Equal(5u, bundle.BundledVirtualCurrencies!["CN"]);

        // No currencies were given, so the container's currency contents are expected to be null
        // rather than an empty map.
        var container = new Container { Id = "container", Items = [new Item()], UnlockKey = pulse }.ToAdminCatalogItem().Container!;
        Assert.Equal("pulse", container.KeyItemId);
        Assert.Null(container.VirtualCurrencyContents);
    }

    [Fact]
    public void Items_are_used_on_obstacles_only()
    {
        string? message = null;
        var kind = MessageKind.None;
        const ContextTypeFlags obstacles = ContextTypeFlags.SingleplayerMapBarricadeContext | ContextTypeFlags.SingleplayerMapStrongholdContext;
        Assert.True(new Item().ValidateContextFlagsAreAllSupported(obstacles, ref message, ref kind));

        // Supported and unsupported flags are mixed in the check below. The message may list just
        // the two unsupported ones, one bullet per line, in an order independent of how they are
        // combined here.
        const ContextTypeFlags others = ContextTypeFlags.QuestTaskContext | ContextTypeFlags.EternalPlayerContext;
        Assert.False(new Item().ValidateContextFlagsAreAllSupported(obstacles | others, ref message, ref kind));
        Assert.Equal("Unsupported flags have been selected:\n\u2022 EternalPlayerContext\n\u2022 QuestTaskContext\n", message);
        Assert.Equal(MessageKind.Error, kind);
    }

    /// <summary>
    /// A limit of 5 has no effect until the item can be bought with virtual currency.
    /// </summary>
    [Fact]
    public void A_stock_limit_is_for_what_can_be_bought()
    {
        Assert.False(new Item { StockLimit = 5 }.HasStockLimit);
        Assert.True(new Item { StockLimit = 5, IsBuyableWithVirtualCurrency = true }.HasStockLimit);
    }

    [Fact]
    public void Records_look_their_content_up_by_id()
    {
        var (pulse, seed) = (new Item { Id = "pulse" }, new Item { Id = "seed" });
        using var content = new TestContent(pulse);
        var record = new ItemQuantityDetail { ItemId = "seed" };
        // This miss must not be remembered: once the seed is added, the same record has to find
        // it. Changing ItemId must likewise drop the item found before.
        Assert.Null(record.Item);
        content.Add(seed);
        Assert.Same(seed, record.Item);
        record.ItemId = "pulse";
        Assert.Same(pulse, record.Item);

        content.Add(coins);
        Assert.Same(coins, new CurrencyQuantityDetail { CurrencyId = "coins" }.Currency);
        // The second currency has neither code nor id and must not break the building of the map.
        // Unknown and null codes give null instead of throwing.
        var codes = VirtualCurrencyCodesToIds.CreateFromVirtualCurrencies([coins, new()]);
        Assert.Equal(["coins", null, null], [codes["CN"], codes["MD"], codes[null]]);
    }
}
