namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="Trigger"/> be fired against <typeparamref name="C"/>.</summary>
public interface IFiredIn<C> : ITrigger<C> where C : class
{
    void ITrigger<C>.Fire(C tCtx) => ((Trigger)this).Fire(tCtx);

    FrameTask ITrigger<C>.FireAsync(C tCtx) => ((Trigger)this).FireAsync(tCtx);
}

/// <summary>The contexts of a battle's character: its skills, effects and objectives, and the character itself.</summary>
public interface IFiredByCharacters :
    IFiredIn<SkillContext>,
    IFiredIn<ObjectiveContext>,
    IFiredIn<ExpositionObjectiveContext>,
    IFiredIn<ISkillEffectContext>,
    IFiredIn<ICharacterContext>;

/// <summary>The six context kinds of a battle.</summary>
public interface IFiredInBattle : IFiredByCharacters, IFiredIn<IGameContext>;
