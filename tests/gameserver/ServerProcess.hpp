#pragma once

#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <spawn.h>
#include <stdexcept>
#include <string>
#include <string_view>
#include <sys/wait.h>
#include <unistd.h>

// The real server, as a process of its own.
class ServerProcess {
public:
    explicit ServerProcess(const std::filesystem::path& folder) {
        int output[2];
        if (pipe(output) != 0)
            throw std::runtime_error("no pipe");
        posix_spawn_file_actions_t actions;
        posix_spawn_file_actions_init(&actions);
        posix_spawn_file_actions_adddup2(&actions, output[1], STDOUT_FILENO);
        posix_spawn_file_actions_addclose(&actions, output[0]);
        std::string words[] = {GAMESERVER, "--port", "0", "--data", folder.string()};
        char* arguments[] = {words[0].data(), words[1].data(), words[2].data(),
                             words[3].data(), words[4].data(), nullptr};
        const int result = posix_spawn(&_id, GAMESERVER, &actions, nullptr, arguments, environ);
        posix_spawn_file_actions_destroy(&actions);
        close(output[1]);
        char line[100] = {};
        const bool hasSpoken = result == 0 && read(output[0], line, sizeof line - 1) > 0;
        close(output[0]);
        if (!hasSpoken)
            throw std::runtime_error("The server does not start");
        _port = std::atoi(line + std::string_view(line).find("port ") + 5);
    }
    ServerProcess(const ServerProcess&) = delete;
    ServerProcess& operator=(const ServerProcess&) = delete;
    ~ServerProcess() { Kill(); }

    int Port() const { return _port; }
    // The most that it has ever used, in megabytes.
    int Memory() const {
        std::ifstream status("/proc/" + std::to_string(_id) + "/status");
        for (std::string word; status >> word;)
            if (int kilobytes = 0; word == "VmHWM:" && status >> kilobytes)
                return kilobytes / 1024;
        return 0;
    }
    void Kill() {
        if (_id <= 0)
            return;
        kill(_id, SIGKILL);
        waitpid(_id, nullptr, 0);
        _id = 0;
    }

private:
    pid_t _id = 0;
    int _port = 0;
};
