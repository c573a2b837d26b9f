/*
 * Runs the store screen against a fake backend: stock limits, sales, purchases and refusals, event
 * donations and time-limited sections. The constructor lets purchases succeed and gives one bundle
 * a stock limit of 5; tests then write the purchase history or refuse the purchase as they need.
 * What the player sees is read as lines of text or compared with a picture, and what is saved is
 * read from the request sent to the backend. History and schedules are set before the store is
 * opened, or the sections are initialized again, so that the screen takes them up.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class StoreScreenTests : IDisposable
{
    /// <summary>
    /// Initializers run in this order, so the stage stands before an asset is fetched.
    /// </summary>
    private readonly WorldStage stage = new KitStage().World;
    private readonly Bundle bag = Assets.Get<Bundle>("bundles/BagOfSparks");

    public StoreScreenTests()
    {
        stage.Backend.Answer("PurchaseItem", new PurchaseItemResult());
        // The limit is set on the loaded asset, which is the object the store shows too, so it
        // appears there as the second number of "3/5".
        bag.StockLimit = 5;
    }

    /// <summary>
    /// Creates the dictionary in the controller when there is none, so that entries written through
    /// this property are seen by the store.
    /// </summary>
    private static Dictionary<string, StockLimitDetails> History => PlayerCustomDataController.Instance.StorePurchaseHistory ??= [];
    private static StorePV View => SceneObject.FindAny<StorePV>()!;
    /// <summary>
    /// Split into lines so that Assert.Contains compares whole lines; "3/5" does not match inside a
    /// longer text.
    /// </summary>
    private string[] Texts => stage.Host.Texts().Split('\n');

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_store_shows_sales_stock_and_what_is_too_dear()
    {
        // Two of five are bought here and one of one below, so the picture holds both a limited
        // and a sold-out bundle.
        History[bag.Id!] = new(2, 0);
        var chest = Assets.Get<Bundle>("bundles/TrailChest");
        chest.StockLimit = 1;
        History[chest.Id!] = new(1, 0);
        Schedule("PlantAHedgerow");
        stage.Push("Store");
        // The event ends in 12.15 days, and 0.15 of a day is 3.6 hours, shown as 3h.
        Assert.Contains("12d 3h", Texts);
        stage.Host.ExpectPicture("store/store");
        Assert.Empty(stage.Errors);
    }

    [Theory]
    [InlineData(2, 0u, "3/5", """{"amount":3,"version":0}""")]
    [InlineData(5, 7u, "5/5", """{"amount":1,"version":0}""")]
    public void A_limited_purchase_is_counted_when_its_modal_is_closed(ushort bought, uint version, string stock, string saved)
    {
        // An entry counts only for its own version of the stock. Two bought at version 0 leave 3/5
        // and are saved as 3. Five bought at version 7 do not count against the bundle's version
        // 0, so 5/5 is left and the saved amount starts again at 1.
        History[bag.Id!] = new(bought, version);
        stage.Push("Store");
        Assert.Contains(stock, Texts);
        stage.Press("Grid/BagOfSparks", "Buy");
        // The purchase has gone through, but it is not counted until Done closes the success
        // modal. Navigation stays disabled for that time.
        Assert.Equal(bought, History[bag.Id!].amount);
        Assert.All(View.NavButtons, button => Assert.False(button.Interactable));
        stage.Press("Done");

        Assert.Equal($$"""{"{{bag.Id}}":{{saved}}}""", stage.Backend.RequestOf<UpdateUserDataRequest>("UpdateUserData").Data!["StorePurchaseHistory"]);
        Assert.All(View.NavButtons, button => Assert.True(button.Interactable));
    }

    [Fact]
    public void What_is_sold_out_is_not_on_sale_and_cannot_be_bought()
    {
        // More than the limit was bought, and the remaining stock is still shown as 0 and not as
        // -4.
        History[bag.Id!] = new(9, 0);
        stage.Push("Store");
        Assert.Contains("0/5", Texts);
        Assert.DoesNotContain("SALE", Texts);
        // Called directly, past the card's button, to show that the purchase method itself refuses
        // and logs one error.
        Assert.False(stage.Host.Run(View.InternalPurchaseAsync(bag)));
        Assert.Contains("while at the item's stock limit", Assert.Single(stage.Errors));
    }

    [Fact]
    public void A_refusal_is_told_after_the_loading_panel_and_the_wallet_is_read_again()
    {
        stage.Push("Store");
        var answer = new TaskCompletionSource();
        // The refusal is kept back until the test completes the task, so that the loading panel
        // can be seen first.
        stage.Backend.Refuse("PurchaseItem", PlayFabErrorCode.InvalidParams).Hold = answer.Task;
        // Counted before the press, so that exactly one further lookup can be attributed to the
        // refused purchase.
        var lookups = stage.Backend.CountOf("LookupPlayerProfile");
        stage.Press("Grid/BagOfSparks", "Buy");
        Assert.Equal("Store Loading", stage.Sight());
        answer.SetResult();
        stage.Settle();
        Assert.Equal("Store ThreeButtonPopup", stage.Sight());
        stage.Host.ExpectPicture("store/refused");
        stage.Press("Back To Shop");

        Assert.Equal(("Store", lookups + 1), (stage.Sight(), stage.Backend.CountOf("LookupPlayerProfile")));
        Assert.Empty(History);
    }

    [Fact]
    public void What_the_service_calls_sold_out_is_counted_as_such()
    {
        stage.Push("Store");
        // This refusal sets the amount to the full limit of 5, although nothing was bought here,
        // and unlike other failures it counts in the history.
        stage.Backend.Refuse("PurchaseItem", PlayFabErrorCode.ItemSoldOut);

        stage.Press("Grid/BagOfSparks", "Buy");
        Assert.Contains("You have bought all there was.", Texts);
        stage.Press("Back To Shop");

        Assert.Contains("0/5", Texts);
        Assert.Contains(
            """{"amount":5,"version":0}""",
            stage.Backend.RequestOf<UpdateUserDataRequest>("UpdateUserData").Data!["StorePurchaseHistory"]);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_modal_that_cannot_be_shown_leaves_the_store_standing()
    {
        stage.Push("Store");
        // Points the confirmation at a panel of another kind, so the modal cannot be shown; the
        // purchase must then not be sent.
        SceneObject.FindAny<StorePVC>()!.ConfirmPurchasePanel = new(StorePanels.SoldOutToast);
        stage.Press("Grid/Pulse");
        Assert.Equal(("Store", 0), (stage.Sight(), stage.Backend.CountOf("PurchaseItem")));
    }

    [Fact]
    public void Donations_are_sold_only_while_the_charity_event_runs()
    {
        stage.Push("Store");
        Assert.DoesNotContain("Plant a hedgerow", Texts);

        Schedule("PlantAHedgerow");
        View.InitializeSections();
        stage.Settle();
        Assert.Contains("Plant a hedgerow", Texts);

        // The event ends after 12.15 days, so 12.2 days is just over an hour past it.
        stage.Host.UtcNow += TimeSpan.FromDays(12.2);
        View.InitializeSections();
        stage.Settle();
        Assert.DoesNotContain("Plant a hedgerow", Texts);
    }

    [Fact]
    public void A_time_limited_section_is_shown_up_to_its_end()
    {
        stage.Push("Store");
        var time = Ui.Text("", Look.Body);
        time.Transform.SetParent(View.Transform, keepWorldPlacement: false);
        // Puts a time-limited section on an existing section's object and makes it the only one,
        // so the texts found below depend on its dates alone.
        var section = View.storeSections[1].SceneObject.AddComponent<StoreSection_TimeLimited>();
        (section.expirationText, View.storeSections) = (time.Component, [section]);
        (section.StartDateAndTime, section.EndDateAndTime) = (Morning(Time.UtcNow.UtcDateTime), Morning(Time.UtcNow.UtcDateTime.AddDays(7)));
        Assert.True(section.ValidateEndTimeIsGreaterThanStartTime());

        // The end itself still belongs to the sale: the section shows 0m at that moment and is
        // gone a second later.
        stage.Host.UtcNow = section.EndDateAndTime.UtcDateTime;
        View.InitializeSections();
        Assert.Contains("0m", Texts);
        stage.Host.Step(1);
        View.InitializeSections();
        Assert.DoesNotContain("Top shelf", Texts);

        // Month counts from zero here, so March, the third month, becomes 2. The section runs from
        // six o'clock today to six o'clock seven days later.
        static DateTimeConfig Morning(DateTime day) => new()
        {
            Date = new() { Year = day.Year, Month = (Month)(day.Month - 1), Day = day.Day },
            Time = new() { Hour = 6 },
        };
    }

    [Fact]
    public void The_cards_are_disabled_while_the_store_is()
    {
        stage.Push("Store");
        // Set while the store is already open, so the cards have to follow the value without the
        // screen being opened again.
        DataStore.Set(DataPaths.storeDisabled, true);
        Assert.Contains("disabled", Assert.Throws<TestHostException>(() => stage.Press("Grid/Pulse")).Message);
        DataStore.Set(DataPaths.storeDisabled, false);
        stage.Press("Grid/Pulse", "Cancel");
    }

    /// <summary>
    /// Replaces the backend's events with this single one, ending 12.15 days from now. The cache is
    /// bypassed, as a list fetched earlier would otherwise hide the new event.
    /// </summary>
    private void Schedule(string gameEvent)
    {
        var detail = new GameEventDetail { ContentId = Assets.Get<GameEvent>($"events/{gameEvent}").Id, EndTimeUtc = Time.UtcNow.AddDays(12.15) };
        stage.Backend.Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [detail] });
        stage.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
    }
}
