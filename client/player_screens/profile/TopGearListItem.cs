using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>One piece of a player's top gear, on the profile's podium.</summary>
public partial class TopGearListItem : ListItem
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TopGearListItem));

    internal Label Level = null!;
    internal Image Image = null!;
    internal Shape Background = null!;

    /// <summary>Incremented for each gear shown, so that a stale picture load is dropped.</summary>
    private int pictureVersion;

    /// <summary>The picture loads in the background.</summary>
    public void ShowGearDetails(PlayerGearDetail gearDetail, bool isLocalPlayer, Color bgColor)
    {
        Id = gearDetail.GearId ?? "";
        Level.Text = $"LV. {gearDetail.GearLevel}";
        Background.Style = Background.Style with { Fill = bgColor };
        Image.Sprite = null;
        ShowPicture(gearDetail, isLocalPlayer, ++pictureVersion).Forget();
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

    private async FrameTask ShowPicture(PlayerGearDetail detail, bool isLocalPlayer, int version)
    {
        var picture = await LoadPicture(detail, isLocalPlayer);
        if (this.Exists() && version == pictureVersion)
            Image.Sprite = picture;
    }
}
