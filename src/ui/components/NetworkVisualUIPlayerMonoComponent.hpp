#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Ui {

// Shows the id of a player on the server.
class NetworkVisualUIPlayerMonoComponent final : public engine::Component {
public:
    void Init(std::string userId) { _name->SetText(std::move(userId)); }

private:
    engine::Ref<engine::Image> _icon;
    engine::Ref<engine::Text> _name;
    BOOST_DESCRIBE_CLASS(NetworkVisualUIPlayerMonoComponent, (), (), (), (_icon, _name))
};

}
