#pragma once

#include "engine/templates/Templates.hpp"
#include "features/raids/BotsAttackType.hpp"

#include <map>

namespace Features::Raids {

struct BotsNewsFactoryConfig {
    static constexpr const char* FileName = "raids/BotsNews";

    // Lines of the panel.
    std::map<BotsAttackType, engine::TemplateHandle> ElementTemplates;
    std::map<BotsAttackType, engine::TemplateHandle> NotificationTemplates;
    // Between the table and a notification.
    engine::TemplateHandle ShadowRoot;
};
BOOST_DESCRIBE_STRUCT(BotsNewsFactoryConfig, (), (ElementTemplates, NotificationTemplates, ShadowRoot))

}
