using log4net;

namespace Trailvex.Server;

/// <summary>What matches and parties have in common: members who come, go and return, and their commands.</summary>
internal abstract class Room<TMember>(ServerWorld world) : Mailbox(world), IRoom where TMember : RoomMember
{
    /// <summary>The grace period for reconnecting: leaving can't be told from a brief loss of connection.</summary>
    private static readonly TimeSpan unnoticedAbsence = TimeSpan.FromSeconds(5);

    private static readonly ILog log = LogManager.GetLogger(typeof(TMember).Name);

    protected List<TMember> Members { get; } = [];
    protected IEnumerable<TMember> Present => Members.Where(member => member.IsPresent);

    public Task Enter(Caller caller, RealtimeSocket socket) => Ask(() =>
    {
        var member = Admit(caller);
        var returnsUnnoticed = member.IsPresent;
        member.Enter(caller, socket);
        Welcome(member, returnsUnnoticed);
        return true;
    });

    public void Take(RealtimeSocket socket, BaseServerCommand command, string commandId) => Post(() =>
    {
        if (Members.Find(member => member.Socket == socket) is { } member)
            Handle(member, command, new CommandAnswer(commandId, member.Send, Clock)).Forget();
    });

    public void Lose(RealtimeSocket socket) => Post(() => Members.Find(member => member.Socket == socket)?.Lose(Clock.Elapsed));

    /// <summary>Finds or creates the player's membership.</summary>
    /// <exception cref="AuthorizationException">The player isn't let in.</exception>
    protected abstract TMember Admit(Caller caller);

    /// <summary>Sends a connecting member the first record immediately: the client counts as connected only then.</summary>
    protected abstract void Welcome(TMember member, bool returnsUnnoticed);

    /// <summary>Called when a member's grace period for reconnecting is over.</summary>
    protected abstract void OnLeft(TMember member);

    protected abstract FrameTask Run(TMember member, BaseServerCommand command, CommandAnswer answer);

    protected override void Step()
    {
        foreach (var member in Members.FindAll(member => member is { IsPresent: true, Socket: null } && Clock.Elapsed - member.LostAt >= unnoticedAbsence))
        {
            member.Leave();
            OnLeft(member);
        }
    }

    protected void SendToAll(BaseJsonObject record, TMember? except = null)
    {
        var text = RealtimeSocket.Encode(record);
        foreach (var member in Present)
            if (member != except)
                member.Send(text);
    }

    protected void CloseSockets()
    {
        foreach (var member in Members)
            member.Socket?.Close();
    }

    /// <summary>Equips gear as the cloud function does, and broadcasts the change.</summary>
    protected async FrameTask Equip(TMember member, SetPlayerRoleAndLoadoutRequest request, CommandAnswer answer)
    {
        var worn = await World.Players.Use(member.Id, async call =>
        {
            await call.Player.Equip(request);
            return await call.Player.GetRoleAndGear();
        });
        answer.Succeed();
        SendToAll(new BattlePlayerRoleAndLoadoutDetail(member.Id, worn.RoleId, worn.GearId, worn.GearLevel, worn.GearExp, worn.NftDetails));
    }

    private async FrameTask Handle(TMember member, BaseServerCommand command, CommandAnswer answer)
    {
        try
        {
            Endpoint.Validate(command);
            await Run(member, command, answer);
        }
        catch (Refusal refusal)
        {
            answer.Refuse(refusal.Code, refusal.Message);
        }
        catch (Exception error)
        {
            log.Error($"{command.GetType().Name} failed.", error);
            answer.Refuse(PlayFabErrorCode.UnknownError, "Something went wrong.");
        }
    }
}
