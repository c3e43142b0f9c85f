#pragma once

#include "backend/DeviceIdService.hpp"
#include "backend/INakamaService.hpp"
#include "backend/INakamaSocketRequestsResolver.hpp"
#include "backend/ISocketTransport.hpp"
#include "engine/scopes/Inject.hpp"

namespace BackEnd {

// Listens to what the server says by itself, over as many connections as that takes, until its scope closes.
class NakamaSocket final : public engine::Object {
public:
    NakamaSocket(NakamaProfile profile, INakamaSocketRequestsResolver& nakamaSocketRequestsResolver);

private:
    engine::Task<> Listen(engine::CancellationToken token);
    engine::Task<> ListenUntilClosed(engine::CancellationToken token);
    engine::Task<bool> LogIn();
    void OnMessage(const std::string& message);

    NakamaProfile _profile;
    INakamaSocketRequestsResolver& _nakamaSocketRequestsResolver;
    engine::Inject<engine::Scope> _container;
    engine::Inject<ISocketTransport> _transport;
    engine::Inject<IDeviceIdService> _deviceIdService;
};

}
