#include "tools/logsharing/LogUploader.hpp"

#include "backend/CurlTransport.hpp"
#include "builds/BuildInfoConfig.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"

#include <fmt/format.h>
#include <sys/utsname.h>

namespace Tools {

using namespace engine;
using GameServers::HttpReply;
using GameServers::HttpRequest;

namespace {

constexpr const char* boundary = "cardkeep-log-3f9b1c7e";

std::string FormValue(std::string_view text) {
    std::string escaped;
    for (const char letter : text)
        if (std::isalnum(static_cast<unsigned char>(letter)) || letter == '-' || letter == '_' ||
            letter == '.')
            escaped += letter;
        else
            escaped += fmt::format("%{:02X}", static_cast<unsigned char>(letter));
    return escaped;
}

bool IsSuccess(const HttpReply& reply) { return reply.Status >= 200 && reply.Status < 300; }

// None when the service says no.
std::optional<Json> Accepted(const HttpReply& reply) {
    Json answer = Json::parse(reply.Body, nullptr, false);
    if (IsSuccess(reply) && answer.is_object() && answer.value("ok", Json()) == Json(true))
        return answer;
    return std::nullopt;
}

std::string Comment(const std::string& fileName) {
    utsname device{};
    uname(&device);
    return fmt::format("Log: {}\nBuild: {}\nDevice model: {} {}\nDevice name: {}\n", fileName,
                       Builds::BuildInfoConfig::Instance().FullInfo, device.sysname, device.machine,
                       device.nodename);
}

}

Share<BackEnd::IHttpTransport> LogUploader::OverTheNetwork(const std::string& address) {
    return Make<BackEnd::CurlTransport>(address);
}

bool LogUploader::ReadToken() {
    _token = Preferences::Get(LogSharingConfig::TokenPreference).value_or("");
    if (_token.empty())
        DebugLog::Warning("No log is shared without a token");
    return !_token.empty();
}

Task<> LogUploader::PostMessage(std::string text) {
    if (!ReadToken())
        co_return;
    const HttpReply reply = co_await Ask("/api/chat.postMessage", "application/x-www-form-urlencoded",
                                         fmt::format("token={}&channel={}&text={}", FormValue(_token),
                                                     FormValue(_config->ChannelName), FormValue(text)));
    DebugLog::Normal("Slack: " + reply.Body);
}

Task<> LogUploader::PostFile(std::filesystem::path file) {
    const auto bytes = ReadFile(file);
    if (!bytes)
        DebugLog::Warning("There is no log to share");
    if (!bytes || !ReadToken())
        co_return;
    const std::string name = file.filename();
    const std::optional<Place> place = co_await GetUploadPlace(name, bytes->size());
    if (place && co_await Upload(place->Address, name, *bytes))
        co_await Complete(name, place->FileId);
}

Task<std::optional<LogUploader::Place>> LogUploader::GetUploadPlace(std::string fileName,
                                                                    std::size_t length) {
    const HttpReply reply =
        co_await Ask("/api/files.getUploadURLExternal", "application/x-www-form-urlencoded",
                     fmt::format("filename={}&channels={}&length={}", FormValue(fileName),
                                 FormValue(_config->ChannelId), length));
    if (const auto answer = Accepted(reply))
        co_return Place{answer->value("upload_url", ""), answer->value("file_id", "")};
    DebugLog::Normal("Error fetching upload URL: " + reply.Body);
    co_return std::nullopt;
}

Task<bool> LogUploader::Upload(std::string address, std::string fileName, std::string bytes) {
    const std::size_t path = address.find('/', address.find("://") + 3);
    if (path == std::string::npos)
        throw std::runtime_error("The log service named no place for the file");
    HttpRequest request{.Method = "POST", .Path = address.substr(path)};
    request.Headers["content-type"] = std::string("multipart/form-data; boundary=") + boundary;
    request.Body = fmt::format("--{0}\r\nContent-Disposition: form-data; name=\"file\"; filename=\"{1}\"\r\n"
                               "Content-Type: application/octet-stream\r\n\r\n{2}\r\n--{0}--\r\n",
                               boundary, fileName, bytes);
    const Share<BackEnd::IHttpTransport> service = _connect(address.substr(0, path));
    const HttpReply reply = co_await service->Send(std::move(request));
    DebugLog::Normal(IsSuccess(reply) ? "File uploaded successfully!"
                                      : "Error uploading file: " + reply.Body);
    co_return IsSuccess(reply);
}

Task<> LogUploader::Complete(std::string fileName, std::string fileId) {
    const Json body{{"files", Json::array({Json{{"id", std::move(fileId)}}})},
                    {"channel_id", _config->ChannelId},
                    {"initial_comment", Comment(fileName)}};
    const HttpReply reply =
        co_await Ask("/api/files.completeUploadExternal", "application/json; charset=utf-8", body.dump());
    DebugLog::Normal(Accepted(reply) ? "Upload completed successfully."
                                     : "Failed to complete upload: " + reply.Body);
}

Task<HttpReply> LogUploader::Ask(std::string path, std::string contentType, std::string body) {
    HttpRequest request{.Method = "POST", .Path = std::move(path), .Body = std::move(body)};
    request.Headers = {{"authorization", "Bearer " + _token}, {"content-type", std::move(contentType)}};
    const Share<BackEnd::IHttpTransport> service = _connect(_config->ServiceAddress);
    co_return co_await service->Send(std::move(request));
}

}
