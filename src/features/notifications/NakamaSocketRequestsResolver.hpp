#pragma once

#include "backend/INakamaSocketRequestsResolver.hpp"
#include "engine/scopes/Inject.hpp"

namespace Features::Notifications {

class NakamaSocketRequestsResolver final : public engine::Object,
                                           public BackEnd::INakamaSocketRequestsResolver {
public:
    void ResolveRequest(const BackEnd::Notification& notification) override;

private:
    engine::Inject<engine::Scope> _container;
};

void InstallNotifications(engine::Scope& scope);

}
