#include "features/notifications/NakamaSocketRequestsResolver.hpp"

#include "features/notifications/BiomeAttackRequestHandler.hpp"

namespace Features::Notifications {

using namespace engine;

namespace {

enum class NotificationCodes { BiomeAttack = 107 };

}

void NakamaSocketRequestsResolver::ResolveRequest(const BackEnd::Notification& notification) {
    if (NotificationCodes(notification.code) == NotificationCodes::BiomeAttack)
        _container->Create<BiomeAttackRequestHandler>()->Apply(notification);
}

void InstallNotifications(Scope& scope) {
    scope.Bind<NakamaSocketRequestsResolver, BackEnd::INakamaSocketRequestsResolver>();
}

}
