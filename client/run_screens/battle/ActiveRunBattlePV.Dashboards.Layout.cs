/*
 * Builds the element trees of the three dashboards and stores the elements that change during a
 * run in the dashboards' fields. The part methods return a root element for the caller to place,
 * and fill the fields through out parameters and assignments on the way. Bands and SkillTabPart
 * share the paces table and the row constants, which keeps each band level with its skill row. In
 * a layer, later children lie over earlier ones, so the order of the arguments matters. Elements
 * that depend on the state of the run mostly start inactive.
 */
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

// The layouts of the objective, player and party dashboards.
public partial class ActiveRunBattlePV
{
    /// <summary>
    /// Shared by the portraits, the texts above them and the outcome, which therefore move together
    /// when it changes.
    /// </summary>
    private const float PortraitTop = 176;
    private const float PortraitSize = 232;
    /// <summary>
    /// The portrait ends at 176 + 232 = 408. The bar's fill starts at 418, with its dark frame 4
    /// units further out. This value isn't derived from the other two, so it has to be adjusted
    /// along with them.
    /// </summary>
    private const float BarTop = 418;

    /// <summary>The pace bands from the top: fast, baseline, slow.</summary>
    private static readonly (string Icon, Color Color)[] paces = [("pace-fast", Palette.Coral), ("pace-base", Palette.Sun), ("pace-slow", Palette.Sky)];

    private static Element ObjectivePart(ActiveRunBattlePV v)
    {
        var d = v.ObjectiveDashboard;
        (d.NormalBG, d.DefenseBG) = (Palette.Rarity[1], Palette.Sky);
        d.BaselineSamples = new() { Variable = Assets.Get<IntVariable>("variables/BaselineSamples") };
        d.BaselineSum = PaceOf("BaselineSum");
        d.TimerSpeed = Curve.Linear();

        // Only the pictures are in the container that shakes on a hit; the texts stay still.
        var pictures = ObjectivePictures(d);
        d.ObjectiveContainer = pictures.Object;
        var titles = Look.Hero.On(Palette.Paper).At(Align.Center) with { Size = 42 };
        var subtitles = Look.Label.On(Palette.Paper).At(Align.Center);
        // A collection's count ends in a line break: the fixed-height parent lets that empty second line overflow.
        var subtitle = Ui.Text("", subtitles).As(out d.ObjectiveSubtitle).Size(500, 0).Place(Align.Top);
        var outcome = Ui.Make<FightOutcome>().As(out d.Outcome).Size(500, 0).Place(Align.Top, 0, -PortraitTop - PortraitSize);
        // With the pivot on its bottom edge, the outcome stands on the portrait's lower edge, 176
        // + 232 = 408 below the top, and grows upwards over the picture.
        outcome.Transform.Pivot = new(0.5f, 0);
        return Ui.Layer(
            pictures,
            Texts(Parts.Name("", titles).As(out d.EnemyTitle), Ui.Text("", subtitles).As(out d.EnemySubtitle)),
            Texts(
                Ui.Layer(Parts.Name("", titles).As(out d.ObjectiveHeading).Fill(), Parts.Name("", titles).As(out d.ObjectiveTitle).Fill()).Size(0, 44),
                Ui.Layer(subtitle).Size(0, 26)),
            outcome,
            Ui.Text("", Look.Display.On(Palette.Sun) with { Size = 60 }).As(out d.DamageText).Place(Align.TopLeft, 396, -212)
                .With<Element<Label>, Outline>(line => (line.Color, line.Width) = (Palette.Night, 8)).With(out d.DamageNumber)
        ).Fill();
    }

    private static Element ObjectivePictures(ObjectiveDashboard d)
    {
        // A corner radius of half the size, 232 / 2 = 116, turns the square into a circle.
        var ground = Ui.Layer(Ui.Shape(new(Palette.Paper.WithAlpha(0.25f), PortraitSize / 2)).Fill(24, 24, 24, 24)).Back(new(Color.White, PortraitSize / 2));
        var fight = Ui.Layer(Portrait(ground), Bar(Palette.Foe, out d.EnemyHealthBar, out d.EnemyHealthTrail)).Fill().Inactive();
        var clock = Ui.Layer(Bar(Palette.Sun, out d.ObjectiveProgressBar, out var noTrail)).Fill().Inactive();
        // Bar always makes a trail. The progress bar doesn't use one, so its object is switched
        // off and no field keeps it.
        noTrail.SceneObject.SetActive(false);
        var shield = Ui.Layer(Parts.Icon("shield", Palette.Ink, 34).Place(Align.Center)).Back(new(Palette.Sky, 30, Palette.Night, 4)).Inactive();
        // This is the outer shape that Back has put on the ground itself, and it takes its colour
        // from NormalBG. The pale disc inside is a child and keeps its own colour.
        d.EnemyBackground = ground.Object.GetComponent<Shape>()!;
        d.EnemyBackground.Color = d.NormalBG;
        (d.EnemyHealthContainer, d.ObjectiveProgressContainer, d.DefenseIndicator) = (fight.Object, clock.Object, shield.Object);
        // The ground comes first, to lie behind the portraits, and the flash comes after them, to
        // cover whichever is showing. The shield is last, so that nothing hides it.
        var pictures = Ui.Layer(
            fight,
            Portrait(Parts.RoundPicture(Palette.Plum, out d.StartEndPortrait)),
            Portrait(Parts.RoundPicture(Palette.Plum, out d.ObjectivePortrait)),
            Portrait(Ui.Image().As(out d.EnemyPortrait)).Inactive(),
            Portrait(Parts.Arc(Palette.Foe.WithAlpha(0), 1, 12).As(out var flash)),
            clock,
            At(shield, 330, 346, 60, 60)
        ).Fill();
        // The flash is active from the start but has an alpha of 0, so it stays invisible until
        // its colour changes.
        d.DamageImage = flash;
        return pictures;
    }

    private static Element Bands(ActiveRunBattlePV v)
    {
        // The extra place is for the needle, which has to be last to lie over the bands.
        var bands = new Element[paces.Length + 1];
        for (var i = 0; i < paces.Length; i++)
        {
            // Only the outer corners of the stack are round: the top two of the first band and the
            // bottom two of the last. Bands between them get square corners.
            var radius = i == 0 ? new Corners(20, 20, 0, 0) : i == paces.Length - 1 ? new Corners(0, 0, 20, 20) : default;
            var sign = Parts.Icon(paces[i].Icon, Palette.Ink, 36).Place(Align.Center);
            sign.Transform.Rotation = 90;
            bands[i] = At(Ui.Layer(sign).Back(new(paces[i].Color, radius)), 0, i * (RowHeight + RowGap), BandWidth, RowHeight);
        }

        var needle = Ui.Image("art/icons/needle").Size(92, 32).Place(Align.Bottom);
        // With a centred pivot, a position given to the transform is where the middle of the
        // needle goes, not its edge.
        needle.Transform.Pivot = new(0.5f, 0.5f);
        bands[^1] = Ui.Layer(needle).Fill(12, 0, -12);
        v.PlayerDashboard.Needle = needle.Transform;
        return At(Ui.Layer(bands), BandsLeft, RowsTop, BandWidth, RowsHeight);
    }

    private static Element SkillTabPart(ActiveRunBattlePV v)
    {
        var d = v.PlayerDashboard;
        (d.PassiveTint, d.IconTint, d.CoolingTint) = (Palette.Ink, Palette.Paper, Palette.Cooling);
        (d.SlowReference, d.BaselineReference, d.FastReference) = (PaceOf("SlowPace"), PaceOf("NormalPace"), PaceOf("FastPace"));
        d.AudioSpeedometerSpeed = Assets.Get<FloatVariable>("variables/AudioSpeedometerSpeed");
        d.AudioSpeedometerPacePhase = Assets.Get<IntVariable>("variables/AudioSpeedometerPacePhase");
        d.CooldownStatusActiveIcon = Assets.Get<Sprite>("art/icons/refresh");
        d.CooldownStatusPassiveIcon = Assets.Get<Sprite>("art/icons/clock");
        d.DefaultSkillIcon = Assets.Get<Sprite>("art/icons/minus");
        d.StartPoint = 6;

        // In the opposite order to paces: the first slot is for the slow pace and the last for the
        // fast one.
        d.SkillDisplaySlots = [new(), new(), new()];
        var rows = new Element[paces.Length];
        for (var i = 0; i < paces.Length; i++)
        {
            // Slot heights count from the bottom, while At counts from the top. For i = 0, the
            // fast row, this gives slot 2 and a bottom of 2 * (RowHeight + RowGap); for i = 2, the
            // slow row, slot 0 and a bottom of 0. Bottom and Top lie 20 units inside the row, and
            // UpperBound lies in the middle of the gap above it, so that neighbouring rows share
            // the gap evenly.
            var (slot, bottom) = (d.SkillDisplaySlots[^(i + 1)], (paces.Length - 1 - i) * (RowHeight + RowGap));
            (slot.Bottom, slot.Middle, slot.Top, slot.UpperBound) =
                (bottom + 20, bottom + RowHeight / 2, bottom + RowHeight - 20, bottom + RowHeight + RowGap / 2);
            rows[i] = At(SkillRow(slot, paces[i].Icon, paces[i].Color), 0, i * (RowHeight + RowGap), RowsWidth, RowHeight);
        }

        return Tab(v, SkillTab, Ui.Layer(rows).Fill());
    }

    private static Element SkillRow(SkillDisplay slot, string pace, Color color)
    {
        var (radius, name) = (new Corners(22, 22, 22, 22), Look.Hero.On(Palette.Paper) with { Size = 33 });
        // The fill drains over a darker shade of the skill's own colour.
        var running = Ui.Layer(Ui.Shape(new(Palette.Night.WithAlpha(0.22f), radius)).Fill()).Back(new(Color.White, radius)).Fill().Inactive();
        // This border and the next have a clear fill, so what lies beneath them stays visible.
        var awake = Ui.Shape(new(Color.Clear, radius, color, 6)).Fill().Inactive();
        var cooling = Ui.Shape(new(Color.Clear, radius, Palette.Mist, 3)).Fill().Inactive();
        // Finds the white shape that Back has put on the element itself, which can take on a
        // skill's colour. The dark shade is a child and isn't affected.
        slot.ActiveBackground = running.Object.GetComponent<Shape>();
        (slot.ActiveBorder, slot.CooldownBorder, slot.PaceColor) = (awake.Component, cooling.Component, color);
        // The active border lies beneath the draining fill and the contents, the cooldown border
        // above them. The name takes the width that the fixed-size icons leave.
        return Ui.Layer(
            awake,
            running,
            Ui.Image().Set(fill => (fill.Type, fill.Corners) = (ImageType.Filled, radius)).As(out slot.Fill).Fill().Inactive(),
            Ui.Row(
                Ui.Layer(Ui.Image().As(out slot.Icon).Size(48, 48).Place(Align.Center)).Back(new(color, 16, Palette.Night.WithAlpha(0.3f), 3)).Size(76, 76),
                Parts.Name("", name).As(out slot.SkillNameText).Flex(),
                Ui.Image().As(out slot.StatusIcon).Set(status => status.Color = Palette.Mist).Size(34, 34),
                Parts.Icon(pace, color, 44).As(out slot.PaceSign)
            ).AlignTo(Align.Left).Gap(12).Padding(14, 0).Fill(),
            cooling
        ).Back(new(Palette.Pine, radius));
    }

    private static Element Team(ActiveRunBattlePV v)
    {
        var d = v.PartyDashboard;
        var shield = Ui.Layer(Parts.Icon("shield", Palette.Ink, 24).Place(Align.Center)).Back(new(Palette.Sun, 20, Palette.Night, 3)).Inactive();
        d.DefenseIndicator = shield.Object;
        // The three fills share one frame: health lies in front, healing behind it and damage at
        // the back, so each of the rear ones shows only where it is longer than those before it.
        // The shield comes last because it overlaps the bar's right end: the bar spans 266 to 516,
        // the shield 484 to 524.
        return Ui.Layer(
            At(Ui.Make<TeammateSkillIcon>().As(out d.teammate1SkillIcon), 24, 986, 76, 76),
            At(Ui.Make<TeammateSkillIcon>().As(out d.teammate2SkillIcon), 120, 986, 76, 76),
            At(Parts.Icon("heart", Palette.Mint, 34), 218, 1007, 34, 34),
            At(Ui.Layer(
                Filled(Palette.Paper, out d.DamageBar), Filled(Palette.DoneTint, out d.HealingBar), Filled(Palette.Mint, out d.HealthBar)
            ).Back(new(Palette.PineUp, 15)), 266, 1009, 250, 30),
            At(shield, 484, 996, 40, 40)
        ).Fill();
    }

    private static Element TeamTabPart(ActiveRunBattlePV v)
    {
        var places = Ui.Column().Gap(RowGap).Fill();
        // The list component sits on the column itself, so the column's transform is also the
        // content root, and the column spaces the items.
        var list = places.With(out v.PartyDashboard.playerList);
        v.PartyDashboard.playerList.ContentRoot = places.Transform;
        v.PartyDashboard.playerList.template = Ui.Template<RunningPlayerListItem_SkillDisplay>();
        return Tab(v, TeamTab, list);
    }

    /// <summary>A full-width bar, with a trail behind the fill that lags when the value drops.</summary>
    private static Element Bar(Color color, out Image fill, out Image trail) => At(
        Ui.Layer(Filled(Palette.Paper, out trail).Fill(4, 4, 4, 4), Filled(color, out fill).Fill(4, 4, 4, 4)).Back(new(Palette.Night, 18)),
        28, BarTop - 4, 484, 36);

    /// <summary>
    /// Covers the whole parent at first; Bar calls Fill again with insets of 4 to leave a frame
    /// visible.
    /// </summary>
    private static Element<Image> Filled(Color color, out Image fill) =>
        Ui.Image().Set(image => (image.Type, image.Color) = (ImageType.Filled, color)).As(out fill).Fill();

    /// <summary>
    /// Gives the ground, the pictures and the flash the same square, so that they cover each other
    /// exactly. The type parameter keeps the element's own type for further calls.
    /// </summary>
    private static E Portrait<E>(E element) where E : Element => element.Size(PortraitSize, PortraitSize).Place(Align.Top, 0, -PortraitTop);

    /// <summary>A title and subtitle, anchored at the portrait's top edge so that extra lines grow upwards.</summary>
    private static Element Texts(Element title, Element subtitle)
    {
        // The lower edge lies 176 - 4 = 172 below the top, which leaves 4 units between the text
        // and the portrait.
        var texts = Ui.Column(title, subtitle).Size(500, 0).Place(Align.Top, 0, -(PortraitTop - 4));
        texts.Transform.Pivot = new(0.5f, 0);
        return texts;
    }
}
