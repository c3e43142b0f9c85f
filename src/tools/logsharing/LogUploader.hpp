#pragma once

#include "backend/IHttpTransport.hpp"
#include "engine/config/Config.hpp"

#include <filesystem>

namespace Tools {

// Where testers share the logs of their devices.
struct LogSharingConfig {
    static constexpr const char* FileName = "tools/LogSharing";
    // In the preferences of this device, never among the game's files. Nothing is sent without it.
    static constexpr const char* TokenPreference = "log_sharing_token";

    std::string ServiceAddress;
    std::string ChannelId;
    std::string ChannelName;
};
BOOST_DESCRIBE_STRUCT(LogSharingConfig, (), (ServiceAddress, ChannelId, ChannelName))

// Sends files and lines to the testers' channel. What the service answers stands in the log.
class LogUploader final : public engine::Object {
public:
    using Connect = std::function<engine::Share<BackEnd::IHttpTransport>(const std::string& address)>;

    explicit LogUploader(Connect connect = &OverTheNetwork) : _connect(std::move(connect)) {}
    engine::Task<> PostFile(std::filesystem::path file);
    engine::Task<> PostMessage(std::string text);

private:
    static engine::Share<BackEnd::IHttpTransport> OverTheNetwork(const std::string& address);
    struct Place {
        std::string Address, FileId;
    };
    bool ReadToken();
    engine::Task<std::optional<Place>> GetUploadPlace(std::string fileName, std::size_t length);
    engine::Task<bool> Upload(std::string address, std::string fileName, std::string bytes);
    engine::Task<> Complete(std::string fileName, std::string fileId);
    engine::Task<GameServers::HttpReply> Ask(std::string path, std::string contentType, std::string body);

    const Connect _connect;
    engine::Config<LogSharingConfig> _config;
    std::string _token;
};

}
