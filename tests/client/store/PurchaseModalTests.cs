/*
 * Checks the modals that ask for a purchase and report its success, by calling the store's display
 * methods directly instead of buying anything. The constructor opens the store, which every test
 * needs before it can find the controller. A display call returns a task that stays pending while
 * its modal is open, so a test keeps the task, settles the stage, looks or presses, and then runs
 * the task to its end. Bundles are either loaded as assets or put together here from asset items
 * and currencies.
 */
using Trailvex.Client.Store;

namespace Trailvex.Client.Tests;

public sealed class PurchaseModalTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each case, so every case gets its own stage.
    /// </summary>
    private readonly WorldStage stage = new KitStage().World;

    public PurchaseModalTests() => stage.Push("Store");

    private static StorePVC Store => SceneObject.FindAny<StorePVC>()!;

    public void Dispose() => stage.Dispose();

    /// <param name="items">Null is an absent list.</param>
    [Theory]
    [InlineData("Coins", "", "Coins", "<sprite=0>500", "Coins")]
    [InlineData("Medals", "", "Medals", "<sprite=0>500", null)]
    [InlineData("Mix", "LarkKiteFragment", "Coins", "<sprite=0>500 x1", "Fragments")]
    [InlineData("First only", "GaleSpark Pulse GaleSpark", null, "x2", "Sparks")]
    [InlineData("A donation", "Pulse GaleSpark Pulse", "", "x2 x1", "Sparks")]
    [InlineData("A Donation", "GaleSpark Pulse", "", "", null)]
    [InlineData("Nothing", null, null, "", null)]
    public void A_bundle_is_listed_by_its_kind_and_only_the_success_sounds(string name, string? items, string? currency, string rows, string? sound)
    {
        // Equal items share a row with their count: Pulse GaleSpark Pulse gives "x2 x1".
        var bundle = Bundle(name, items, currency);
        // The log is searched at the end for each reward kind. No match gives null, and two
        // different kinds make SingleOrDefault throw, so a case passes with one kind of sound at
        // most.
        using var log = new EngineLogTail();
        var question = Store.DisplayPurchaseConfirmationModal(bundle);
        stage.Settle();
        Assert.Equal(rows, Rows());
        // The comparison is case-sensitive, as the case "A donation" shows: it is confirmed with
        // Buy, and only "A Donation" with Donate.
        stage.Host.Click(name.Contains("Donation") ? "Donate" : "Buy");
        // The question yields true only because it was confirmed; the modal must be answered
        // first, or this run would have nothing to finish it.
        Assert.True(stage.Host.Run(question));

        var success = Store.DisplayPurchaseSuccessfulModal(bundle);
        stage.Settle();
        Assert.Equal(rows, Rows());
        // The back key closes the success modal, which lets its task complete.
        stage.Host.Key(KeyCode.Escape);
        stage.Host.Run(success);

        // No bank is loaded here, so the log names each sound that is played.
        Assert.Equal(sound, Enum.GetNames<AudioEventRewardType>().SingleOrDefault(kind => log.Texts.Exists(text => text.Contains($"sound/events/{kind}:"))));
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_modal_can_be_closed_whatever_its_maps_lack()
    {
        // The view is loaded ahead of any modal, since its maps must exist before they can be
        // emptied.
        stage.Host.Run(SceneObject.FindAny<PurchaseSuccessfulModalPVC>()!.LoadViewAsync().AsFrameTask());
        var view = SceneObject.FindAny<PurchaseSuccessfulModalPVC>()!.View!;
        // Each entry is bound to a map of this one view. The losses add up: the first round lacks
        // the sprites only, the last lacks all four maps.
        Action[] losses = [view.currencySpriteAssets.Clear, view.audioEventRewardTypeDict.Clear, view.listItemDict.Clear, view.subviewsDict.Clear];
        foreach (var lose in losses)
        {
            lose();
            // Cleared in each round, so that every round has to log a missing entry of its own.
            stage.Errors.Clear();
            var success = Store.DisplayPurchaseSuccessfulModal(Bundle("Mix", "GaleSpark", "Coins"));
            stage.Settle();
            // Submits the confirm button directly, so that closing does not depend on what the
            // damaged modal shows.
            SceneObject.FindAny<PurchaseModalSubview>()!.confirmButton.OnSubmit();
            stage.Host.Run(success);
            Assert.Contains(stage.Errors, text => text.Contains("has no entry"));
        }
    }

    [Theory]
    [InlineData("items/Pulse", false, "confirm-item")]
    [InlineData("bundles/TrailChest", false, "confirm-bundle")]
    [InlineData("gear/Emberdial", false, "confirm-too-dear-and-owned")]
    [InlineData("bundles/PocketOfMedals", true, "bought-currency")]
    [InlineData("bundles/GreenbankTrustDonation", true, "bought-donation")]
    public void The_modals_match_their_reference_pictures(string asset, bool isBought, string picture)
    {
        var item = Assets.Get<BaseItem>(asset);
        // The task is not awaited, because it would end only when the modal closes and the picture
        // needs it open.
        if (isBought)
            Store.DisplayPurchaseSuccessfulModal(item).Forget();
        else
            Store.DisplayPurchaseConfirmationModal(item).Forget();
        stage.Settle();
        stage.Host.ExpectPicture($"store/{picture}");
    }

    [Fact]
    public void A_donation_is_shared_without_closing_its_modal()
    {
        var share = new FakeShare();
        // Set before the modal opens, so that the share ends up in a list the test can read.
        Device.Share = share;
        var success = Store.DisplayPurchaseSuccessfulModal(Assets.Get<BaseItem>("bundles/GreenbankTrustDonation"));
        stage.Settle();
        stage.Host.Click("Share");
        stage.Host.StepUntil(() => share.Shared.Count > 0);
        Assert.Contains("Greenbank Trust. #", Assert.Single(share.Shared).Text);
        // The task is still pending, which proves that sharing left the modal open.
        Assert.False(success.IsCompleted);
    }

    /// <summary>
    /// Null leaves a list out altogether, while a text without names gives an empty list, so the
    /// modals meet both forms. Items are separated by spaces, and a repeated name adds the item
    /// again.
    /// </summary>
    private static Bundle Bundle(string name, string? items, string? currency) => new()
    {
        DisplayName = name,
        Items = items == null ? null : [.. items.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(item => Assets.Get<BaseItem>($"items/{item}"))],
        VirtualCurrencies = currency switch
        {
            null => null,
            "" => [],
            _ => [new() { Currency = Assets.Get<VirtualCurrency>($"currencies/{currency}"), Quantity = 500 }],
        },
    };

    /// <summary>
    /// Takes the first label under each row and joins them with spaces, so "&lt;sprite=0&gt;500 x1"
    /// means two rows, a currency and an item.
    /// </summary>
    private static string Rows() =>
        string.Join(' ', SceneObject.FindAll<PurchaseModalListItem>().Select(row => row.SceneObject.GetComponentInChildren<Label>()!.Text));
}
