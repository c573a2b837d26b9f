using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>A player in a battle, by name and gear.</summary>
public class BattleRoleListItem : PlayerListItem
{
    internal Image Avatar = null!;

    /// <summary>Behind the row while a skill runs.</summary>
    internal Image SkillBG = null!;

    internal Sprite? AttackerAvatar;
    internal Sprite? HealerAvatar;
    internal Sprite? DefenderAvatar;
    internal Graphic NameBG = null!;
    internal Graphic Frame = null!;
    internal Color DefaultFrameColor;

    internal void Dress(PlayerDetail player)
    {
        player.Gear?.ImageReference?.LoadAndThen(picture =>
        {
            if (this.Exists() && Avatar.Exists() && PlayerId == player.TitleId)
                Avatar.Sprite = picture;
        });

        var skill = player.ActiveSkill;
        SkillBG.SceneObject.SetActive(skill != null);
        if (skill != null)
            SkillBG.Sprite = skill.PortraitBackground;
        Frame.Color = NameBG.Color = skill?.Color ?? DefaultFrameColor;
        NameBG.SceneObject.SetActive(true);

        var name = player.TitleId == PlayerController.Instance.Id ? "YOU" : Label.Escape(player.DisplayName ?? "");
        playerNameValue?.Text = skill == null ? name : $"<style=\"UsingSkill\">{name}</style>";
    }
}
