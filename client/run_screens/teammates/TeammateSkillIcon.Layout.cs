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

public partial class TeammateSkillIcon : ILayout<TeammateSkillIcon>
{
    public static Element Layout(TeammateSkillIcon v) => Ui.Layer(
        Ui.Image().Set(ground => ground.Corners = 38).As(out v.skillBG).Fill(),
        Ui.Image().As(out v.skillIcon).Fill(14, 14, 14, 14),
        Ui.Shape(new(Color.Clear, 38, Palette.Paper, 4)).Fill()
    ).With(out v.canvasGroup);
}
