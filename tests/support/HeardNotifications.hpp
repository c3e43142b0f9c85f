/*
 * Keeps the contents of notifications in the order they are handed over, for tests to look
 * through.
 */
#pragma once

#include "backend/INakamaSocketRequestsResolver.hpp"

#include <vector>

// Writes down what the server says by itself.
struct HeardNotifications final : BackEnd::INakamaSocketRequestsResolver {
    std::vector<std::string> Contents;
    void ResolveRequest(const BackEnd::Notification& notification) override {
        Contents.push_back(notification.content);
    }
    // Empty when nothing has come yet.
    std::string Last() const { return Contents.empty() ? "" : Contents.back(); }
};
