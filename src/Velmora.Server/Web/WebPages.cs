using Microsoft.AspNetCore.Http;

namespace Velmora.Server.Web;

/// <summary>What clients load beside the game's messages, from the same port.</summary>
internal sealed class WebPages(ServerSettings settings)
{
    private readonly TextDocuments _texts = new(settings.TextsFolder);

    public async Task Answer(HttpContext context)
    {
        var (type, content) = context.Request.Path.Value?.Split('/') switch
        {
            ["", "json", "velmora", [>= 'a' and <= 'z', >= 'a' and <= 'z'] language] =>
                ("application/json", _texts.For(language)),
            ["", "pictures", var file] when file.EndsWith(".png") => ("image/png", settings.Pictures(file[..^4])),
            _ => ("", null),
        };
        if (content is null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        (context.Response.ContentType, context.Response.ContentLength) = (type, content.Length);
        await context.Response.Body.WriteAsync(content);
    }
}
