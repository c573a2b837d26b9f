/*
 * Fills one pooled tile with a player's gear picture, name and skill colours. Dress can run again
 * and again on the same tile, so it sets both the skill and the no-skill state on each call.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>A player's row in a battle: name, gear and active skill.</summary>
public partial class BattleRoleListItem : PlayerListItem
{
    internal Image Avatar = null!;

    /// <summary>The row's background while a skill is active.</summary>
    internal Image SkillBG = null!;

    internal Sprite? AttackerAvatar;
    internal Sprite? HealerAvatar;
    internal Sprite? DefenderAvatar;
    internal Graphic NameBG = null!;
    internal Graphic Frame = null!;
    internal Color DefaultFrameColor;

    internal void Dress(PlayerDetail player)
    {
        // The picture can arrive after the tile was destroyed or given to another player, so it's
        // applied only while PlayerId still matches the player it was loaded for.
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

        // The name is put into rich text, so tags typed into a display name have to be escaped.
        var name = player.TitleId == PlayerController.Instance.Id ? "YOU" : Label.Escape(player.DisplayName ?? "");
        playerNameValue?.Text = skill == null ? name : $"<style=\"UsingSkill\">{name}</style>";
    }
}
