/*
 * Sends the name to the server's greeting function, with actOnce set because the call grants an
 * item.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Greeting;

public class GreetingService : GameService<GreetingService>
{
    public FrameTask<string> Greet(string name) => CallFunction(GreetingFunctions.Greet, new() { Name = name }, actOnce: true);
}
