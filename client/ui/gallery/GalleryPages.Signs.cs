/*
 * Builds the gallery page that shows gear, skills and item fragments at several fixed sizes. Signs
 * loads the gear by name and makes one row of each through Kit, then adds the row of Fragments.
 * Kit and Fragments draw sprite references with Shown, while Sign draws a skill's icon on its
 * coloured plate.
 */
namespace Trailvex.Client.UI;

/// <summary>The page of skill, gear and role icons, at the sizes the game uses.</summary>
internal static partial class GalleryPages
{
    /// <summary>
    /// Each name completes the path gear/{name}, so an entry has to match an asset's name exactly.
    /// </summary>
    private static readonly string[] gear = ["GaleCleats", "Emberdial", "CairnShell", "LarkKite", "HushShell", "FernFlask", "Sunlamp", "TideBell"];

    public static Element Signs() => Page([.. gear.Select(name => Kit(Assets.Get<Gear>($"gear/{name}"))), Fragments()]).Gap(8);

    /// <summary>
    /// The role, the three pictures and at least one skill must be set on the gear: the first skill
    /// is drawn twice, at 68 in the list and at 48 on its own.
    /// </summary>
    private static Element Kit(Gear gear) => Ui.Row(
    [
        Ui.Image().Set(image => image.Sprite = gear.Role!.ColoredIcon).Size(42, 42),
        Shown(gear.ImageReference!, 68),
        Shown(gear.SolidSpriteReference!, 52),
        Shown(gear.SparksItem!.ImageReference!, 32),
        Ui.Space(),
        .. gear.Skills.Select(skill => Sign(skill, 68)),
        Sign(gear.Skills[0], 48),
    ]).AlignTo(Align.Left).Gap(6);

    /// <summary>
    /// The icon takes 74% of the plate, so a sign of 68 has an icon of about 50.
    /// </summary>
    private static Element Sign(Skill skill, float size) => Ui.Layer(
        Ui.Image().Set(image => image.Sprite = skill.Icon).Size(size * 0.74f, size * 0.74f).Place(Align.Center)).Back(new(skill.Color, 16)).Size(size, size);

    private static Element Fragments() => Ui.Row([.. new[] { "Emberdial", "LarkKite", "HushShell", "Sunlamp", "TideBell" }
        .Select(name => Shown(Assets.Get<Item>($"items/{name}Fragment").ImageReference!, 46))]).AlignTo(Align.Left).Gap(20);

    private static Element Shown(SpriteAssetReference picture, float size) => Ui.Image(picture.AssetId).Size(size, size);
}
