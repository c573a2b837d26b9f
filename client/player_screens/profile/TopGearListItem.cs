using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A piece of the gear that a player has brought furthest.</summary>
public partial class TopGearListItem : ListItem
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TopGearListItem));

    internal Label Level = null!;
    internal Image Image = null!;
    internal Shape Background = null!;

    /// <summary>Counts what the row was told to show: a picture that comes later than the next is not its own.</summary>
    private int shown;

    /// <summary>Returns at once; the picture may come later.</summary>
    public void ShowGearDetails(PlayerGearDetail gearDetail, bool isLocalPlayer, Color bgColor)
    {
        Id = gearDetail.GearId ?? "";
        Level.Text = $"LV. {gearDetail.GearLevel}";
        Background.Style = Background.Style with { Fill = bgColor };
        Image.Sprite = null;
        ShowPicture(gearDetail, isLocalPlayer, ++shown).Forget();
    }

    private static async FrameTask<Sprite?> LoadPicture(PlayerGearDetail detail, bool isLocalPlayer)
    {
        if (detail.NftDetails?.ImageUrl is { Length: > 0 } url)
        {
            if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp))
                return await ImageCacheController.Instance.GetSprite(isLocalPlayer ? detail.GearItemInstanceId! : url, url);
            log.Warn("A gear's picture has an address that is not one of the web.");
        }

        if (GameDataController.Instance.Get<Gear>(detail.GearId) is { } gear)
            return await gear.ImageReference.LoadIfAny();
        log.Error($"Gear ID not found in game data {detail.GearId}");
        return null;
    }

    private async FrameTask ShowPicture(PlayerGearDetail detail, bool isLocalPlayer, int number)
    {
        var picture = await LoadPicture(detail, isLocalPlayer);
        if (this.Exists() && number == shown)
            Image.Sprite = picture;
    }
}
