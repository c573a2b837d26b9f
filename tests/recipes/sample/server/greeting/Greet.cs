/*
 * Answers a greeting with a text and one postcard. The claim comes before the reward, so a
 * repeated greeting stops there and grants nothing more.
 */
namespace Trailvex.Server;

internal sealed class Greet() : PlayerFunction<GreetRequest, string>(GreetingFunctions.Greet)
{
    public override async FrameTask<string> Run(Call call, GreetRequest request)
    {
        call.ClaimOnce("greeting");
        await call.Player.RewardItem(call.World.Content.Get<Item>("7a110011-0000-4000-8000-000000000099")!, 1, "");
        return $"Hello, {request.Name}. Have a postcard.";
    }
}
